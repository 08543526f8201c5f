import { gearMachine, gearPanel, soldiers } from '@content/games/shared/shooters/parts/dragon';
import { ground } from '@content/games/shared/shooters/parts/field';
import { alarm, blood, halt, pauseLayer, redEdges, shooterScreen } from '@content/games/shared/shooters/parts/hud';
import { serpent, serpentBody, serpentHead } from '@content/games/shared/shooters/parts/serpent';
import { box } from '@content/interface/kit';
import { at, part, prefab, prefabRef, Skeleton } from '@/engine';
import { AgeBeam } from '@/games/geardragon/AgeBeam';
import { BondBadges } from '@/games/geardragon/BondBadges';
import { BondFaces } from '@/games/geardragon/BondFaces';
import { ball_VentrelShop } from '@/games/geardragon/ball_VentrelShop';
import { DragonShow } from '@/games/geardragon/DragonShow';
import { RuvuZerevu_UIGame } from '@/games/geardragon/RuvuZerevu_UIGame';
import { SerpentShow } from '@/games/shooter/serpent/SerpentShow';
import { HaltLayer } from '@/games/shooter/view/HaltLayer';
import { VentrelGrid } from '@/gearboard';

export default prefab(() =>
  shooterScreen(
    'RuvuZerevu_UIGame',
    part(RuvuZerevu_UIGame, {
      ventrelGrid: at('machine/ventrelGrid', VentrelGrid),
      gearShop: at('panel/gearShop', ball_VentrelShop),
      serpent: at('field', SerpentShow),
      show: at('troops', DragonShow),
      beam: at('panel/beam', AgeBeam),
      bonds: at('panel/JiBan', BondBadges),
      bondFaces: at('panel/next', BondFaces),
      terraces: at('ground/terraces'),
      buffPrefab: prefabRef('ruvuZerevu_prefabs', 'ui/RuvuZerevu_UIBuffChoice'),
      sprBgSup: at('ground'),
      startNode: at('startNode', Skeleton),
      halt: at('', HaltLayer),
    }),
    halt('panel/beam/btnPause'),
    ground(),
    box(
      'field',
      {},
      serpent(['plain', 'cards', 'gears']),
      serpentBody(box('ndTroop')),
      serpentHead(),
      box('bloodLayer', {}, blood()),
    ),
    gearMachine(),
    soldiers(),
    gearPanel(),
    redEdges(),
    alarm(),
    pauseLayer(),
  ),
);
