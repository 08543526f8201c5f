import { ground, wall } from '@content/games/shared/shooters/parts/field';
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
import { serpent, serpentBody, serpentHead } from '@content/games/shared/shooters/parts/serpent';
import { box } from '@content/interface/kit';
import { at, part, prefab, Skeleton } from '@/engine';
import { BALL_UIGame } from '@/games/serpent/BALL_UIGame';
import { BALL_UIGameView } from '@/games/serpent/BALL_UIGameView';
import { TOWER } from '@/games/serpent/rules/layout';
import { SerpentShow } from '@/games/shooter/serpent/SerpentShow';
import { HaltLayer } from '@/games/shooter/view/HaltLayer';

export default prefab(() =>
  shooterScreen(
    'BALL_UIGame',
    part(BALL_UIGame, {
      view: at('', BALL_UIGameView),
      serpent: at('field', SerpentShow),
      sprBgSup: at('ground'),
      startNode: at('field/startNode', Skeleton),
      gmNode: at('gmNode'),
      halt: at('', HaltLayer),
    }),
    hud(BALL_UIGameView),
    halt(),
    ground(),
    box(
      'field',
      {},
      serpent(['plain', 'gift']),
      serpentBody(),
      wall(TOWER.wall),
      shots(),
      serpentHead(),
      heroRow(TOWER.row),
      aboveAll({ hero: -330, team: -150 }),
    ),
    redEdges(),
    controls(),
    gmPanel(),
    pauseLayer(),
  ),
);
