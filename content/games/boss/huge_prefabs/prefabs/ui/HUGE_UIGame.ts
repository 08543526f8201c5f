import { gmPanel } from '@content/games/shared/shooters/parts/gmPanel';
import {
  aboveAll,
  controls,
  halt,
  heroRow,
  hud,
  pauseLayer,
  redEdges,
  shooterScreen,
  shots,
} from '@content/games/shared/shooters/parts/hud';
import { box } from '@content/interface/kit';
import { at, part, prefab, prefabRef, Skeleton } from '@/engine';
import { FeastShow } from '@/games/boss/FeastShow';
import { HUGE_UIGame } from '@/games/boss/HUGE_UIGame';
import { HUGE_UIGameView } from '@/games/boss/HUGE_UIGameView';
import { LINE, TABLE } from '@/games/boss/rules/layout';
import { HaltLayer } from '@/games/shooter/view/HaltLayer';
import { guest } from '../../parts/guest';
import { blows, chests, feast, hall, kingBar, missed, partyBar } from '../../parts/table';

export default prefab(() =>
  shooterScreen(
    'HUGE_UIGame',
    part(HUGE_UIGame, {
      view: at('', HUGE_UIGameView),
      feast: at('', FeastShow),
      buffPagePrefab: prefabRef('huge_prefabs', 'item/buffPage'),
      sprBgSup: at('ground'),
      startNode: at('field/startNode', Skeleton),
      gmNode: at('gmNode'),
      halt: at('', HaltLayer),
    }),
    hud(HUGE_UIGameView),
    halt(),
    feast(),
    hall(),
    box(
      'field',
      { y: LINE },
      shots(),
      chests(),
      heroRow(TABLE.party, guest(), 0.5),
      blows(),
      aboveAll({ hero: -160, team: -40 }, { start: 'huge_prefabs', startY: TABLE.party - 62 }),
    ),
    missed(),
    kingBar(),
    partyBar(),
    box('rubbish'),
    redEdges(),
    controls(),
    gmPanel('fire', ['atkUP', 'enemySubHP', 'playerSubHP']),
    pauseLayer(),
  ),
);
