import { scenery } from '@content/games/shared/shooters/parts/field';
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
import { teamButton } from '@content/games/shared/shooters/parts/team';
import { box, picture } from '@content/interface/kit';
import { at, part, prefab, Skeleton } from '@/engine';
import { BTY_mateCtrl } from '@/games/rescue/BTY_mateCtrl';
import { BTY_UIGame } from '@/games/rescue/BTY_UIGame';
import { BTY_UIGameView } from '@/games/rescue/BTY_UIGameView';
import { STREET } from '@/games/rescue/rules/layout';
import { StreetShow } from '@/games/rescue/StreetShow';
import { HaltLayer } from '@/games/shooter/view/HaltLayer';
import { cakeSide, comers, sprite, street, words } from '../../parts/street';

export default prefab(() =>
  shooterScreen(
    'BTY_UIGame',
    part(BTY_UIGame, {
      view: at('', BTY_UIGameView),
      street: at('field', StreetShow),
      sprBgSup: at('field/sprBgSup'),
      startNode: at('field/startNode', Skeleton),
      gmNode: at('gmNode'),
      halt: at('', HaltLayer),
    }),
    hud(BTY_UIGameView),
    halt(),
    box(
      'field',
      { w: 750, h: 1334 },
      street(),
      sprite(
        'sprBgSup',
        'field/street',
        {},
        // The tallest windows look further: there street and lawn go on.
        sprite('further', 'field/street', { y: 1689, scaleY: -1 }),
        picture('bar/white', { name: 'lawn', w: 790, h: 300, y: -994, tint: 0xa9d67c }),
      ),
      scenery('rail', 'wall/rail', 820, 34, 0, STREET.row - 13),
      comers(),
      shots(),
      cakeSide(),
      heroRow(STREET.row),
      words(),
      aboveAll({ hero: -330, team: -150 }, { start: 'bty_prefabs', hit: 'bty_prefabs', gates: 'bty_prefabs' }),
    ),
    redEdges(),
    controls(teamButton(BTY_mateCtrl)),
    gmPanel('skill'),
    pauseLayer(),
  ),
);
