import { blockDragLayer, blockFields, blockInfoBar, blockMachine } from '@content/block/blocksquaregrids/parts/board';
import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { battleView, corner } from '@content/main/prefabs/parts/battleView';
import { dungeonPanel } from '@content/main/prefabs/parts/dungeonPanel';
import { cardPanel } from '@content/main/prefabs/parts/gifts/cardPanel';
import { type HubButton, homeFields, homeScreen, hubButtons } from '@content/main/prefabs/parts/homeScreen';
import { backdrop } from '@content/main/prefabs/parts/hubScene';
import { soldierPanel } from '@content/main/prefabs/parts/soldierPanel';
import type { BossBar } from '@content/main/Troop/bossBar';
import { at, part, prefab } from '@/engine';
import { BlockSquareGameCtrl } from '@/worlds/block/battle/BlockSquareGameCtrl';
import { BlockSquareGameEffectCtrl } from '@/worlds/block/board/BlockSquareGameEffectCtrl';
import { UIBlockDungeonsNewCtrl } from '@/worlds/block/hub/UIBlockDungeonsNewCtrl';
import { UIBlockEvolutionAgeInfo } from '@/worlds/block/hub/UIBlockEvolutionAgeInfo';
import { UIBlockEvolutionAgeInfoRoleItem } from '@/worlds/block/hub/UIBlockEvolutionAgeInfoRoleItem';
import { UIBlockSquareDrawCardCtrl } from '@/worlds/block/hub/UIBlockSquareDrawCardCtrl';
import { UIBlockSquareHome } from '@/worlds/block/hub/UIBlockSquareHome';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { toyHeap } from '../../parts/toys';

const BATTLE = 'EvoluGameCtrl';
const LEFT = ['btnTruntable', 'btnProp', 'btnMainLine'] satisfies HubButton[];
const RIGHT = ['btnSetting', 'btnOffLine'] satisfies HubButton[];
/** How much higher than in the main world the lane stands. */
const LIFT = 607;
/** Between pause and speed-up: the bosses' heads reach up to where it hangs elsewhere. */
const BOSS_BAR: BossBar = { x: -14, w: 396, below: 70, hasNumber: true };

export default prefab(() =>
  dress(
    BLOCKS,
    homeScreen(
      'BlockSquares-UIBlockSquareHome',
      {
        landscape: [backdrop(), toyHeap(LIFT)],
        battle: battleView({
          name: BATTLE,
          Ctrl: BlockSquareGameCtrl,
          lift: LIFT,
          Effects: BlockSquareGameEffectCtrl,
          start: -424,
          bosses: BOSS_BAR,
          news: '升级啦',
          machine: blockMachine(),
          panels: blockInfoBar(),
          top: blockDragLayer(),
          corners: corner(part(TopEdge, { distance: 70 })),
          fields: blockFields(),
        }),
        left: LEFT,
        right: RIGHT,
        // Below the lane.
        buttons: -75,
        panels: [
          dungeonPanel(UIBlockDungeonsNewCtrl),
          soldierPanel(UIBlockEvolutionAgeInfo, UIBlockEvolutionAgeInfoRoleItem),
          cardPanel(UIBlockSquareDrawCardCtrl),
        ],
      },
      part(UIBlockSquareHome, {
        ...homeFields(BATTLE, BlockSquareGameCtrl),
        ndDrawCard: at('ndDrawCard'),
        bg2: at('idlers'),
        ...hubButtons('left', LEFT),
        ...hubButtons('right', RIGHT),
      }),
    ),
  ),
);
