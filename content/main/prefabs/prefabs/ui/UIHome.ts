import { at, part, prefab } from '@/engine';
import { GuideGearHome } from '@/gearboard';
import { EvoluGameCtrl } from '@/worlds/main/battle/EvoluGameCtrl';
import { DrawCardCtrl } from '@/worlds/main/cards/DrawCardCtrl';
import { DungeonsNewCtrl } from '@/worlds/main/dungeons/DungeonsNewCtrl';
import { FeedHomeCtrl } from '@/worlds/main/feed/FeedHomeCtrl';
import { MainBoard } from '@/worlds/main/gears/MainBoard';
import { MainTasks } from '@/worlds/main/hub/MainTasks';
import { UIHome } from '@/worlds/main/hub/UIHome';
import { VentrelMainAni } from '@/worlds/main/hub/VentrelMainAni';
import { VentrelMainSoldierWalker } from '@/worlds/main/hub/VentrelMainSoldierWalker';
import { VentrelReportItem } from '@/worlds/main/hub/VentrelReportItem';
import { UIVentrelAgeInfo } from '@/worlds/main/soldiers/UIVentrelAgeInfo';
import { UIVentrelAgeInfoRoleItem } from '@/worlds/main/soldiers/UIVentrelAgeInfoRoleItem';
import { dungeonPanel } from '../../parts/dungeonPanel';
import { gearBattle } from '../../parts/gearBattle';
import { MAIN_BOARD } from '../../parts/gearBoard';
import { cardPanel } from '../../parts/gifts/cardPanel';
import { type HubButton, homeFields, homeScreen, hubButtons } from '../../parts/homeScreen';
import { taskStrip } from '../../parts/hubButtons';
import { gearInTheHills, landscape, walkers } from '../../parts/hubScene';
import { soldierPanel } from '../../parts/soldierPanel';

const LEFT = ['btnStore2', 'btnSign', 'btnTruntable', 'btnProp', 'btnVideoTime', 'btnDesk'] satisfies HubButton[];
const RIGHT = ['btnSetting', 'btnMoreGame', 'btnMainLine', 'btnOffLine', 'btnSideBoard'] satisfies HubButton[];
const REPORT = 'btn_Report';

export default prefab(() =>
  homeScreen(
    'UIHome',
    {
      landscape: landscape(gearInTheHills()),
      battle: gearBattle('EvoluGameCtrl', EvoluGameCtrl, MAIN_BOARD),
      front: walkers(VentrelMainAni, VentrelMainSoldierWalker),
      signs: taskStrip(MainTasks),
      left: LEFT,
      right: [...RIGHT, REPORT],
      panels: [
        dungeonPanel(DungeonsNewCtrl),
        soldierPanel(UIVentrelAgeInfo, UIVentrelAgeInfoRoleItem),
        cardPanel(DrawCardCtrl),
      ],
    },
    part(UIHome, {
      ...homeFields('EvoluGameCtrl', EvoluGameCtrl),
      ndDrawCard: at('ndDrawCard'),
      ndTask: at('root/ndUI/ndTask'),
      bg2: at('bg2'),
      animation: at('animation'),
      ...hubButtons('left', LEFT),
      ...hubButtons('right', RIGHT),
    }),
    part(FeedHomeCtrl),
    part(GuideGearHome, { Board: MainBoard }),
    part(VentrelReportItem, hubButtons('right', [REPORT])),
  ),
);
