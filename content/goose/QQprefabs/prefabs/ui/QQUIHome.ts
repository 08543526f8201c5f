import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { dungeonPanel, gang } from '@content/main/prefabs/parts/dungeonPanel';
import { gearBattle } from '@content/main/prefabs/parts/gearBattle';
import { cardPanel } from '@content/main/prefabs/parts/gifts/cardPanel';
import { type HubButton, homeFields, homeScreen, hubButtons } from '@content/main/prefabs/parts/homeScreen';
import { taskStrip } from '@content/main/prefabs/parts/hubButtons';
import { figureFields, homeFigure, landscape, walkers } from '@content/main/prefabs/parts/hubScene';
import { soldierPanel } from '@content/main/prefabs/parts/soldierPanel';
import { at, part, prefab } from '@/engine';
import { GuideGearHome } from '@/gearboard';
import { QQEvoluGameCtrl } from '@/worlds/goose/battle/QQEvoluGameCtrl';
import { QQDrawCardCtrl } from '@/worlds/goose/cards/QQDrawCardCtrl';
import { QQDungeonsNewCtrl } from '@/worlds/goose/dungeons/QQDungeonsNewCtrl';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';
import { QQBasketGuard } from '@/worlds/goose/hub/QQBasketGuard';
import { QQStrollers } from '@/worlds/goose/hub/QQStrollers';
import { QQTasks } from '@/worlds/goose/hub/QQTasks';
import { QQUIHome } from '@/worlds/goose/hub/QQUIHome';
import { QQVentrelReportItem } from '@/worlds/goose/hub/QQVentrelReportItem';
import { QQUIVentrelAgeInfo } from '@/worlds/goose/soldiers/QQUIVentrelAgeInfo';
import { QQUIVentrelAgeInfoRoleItem } from '@/worlds/goose/soldiers/QQUIVentrelAgeInfoRoleItem';
import { Stroller } from '@/worlds/shared/hub/Stroller';
import { GOOSE_BOARD } from '../../board';

const LEFT = ['btnSign', 'btnTruntable', 'btnProp', 'btnVideoTime', 'btnDesk'] satisfies HubButton[];
const RIGHT = ['btnSetting', 'btnMainLine', 'btnOffLine', 'btnSideBoard'] satisfies HubButton[];
const REPORT = 'btn_Report';
const LINES = ['他们说马上回来', '里面有什么？不能说', '嘎。', '我先看见的'];
/** Where the lid of the basket is in every landscape. */
const LID = 69;
const SIZE = 0.66;

export default prefab(() =>
  dress(
    PICNIC,
    homeScreen(
      'QQUIHome',
      {
        landscape: landscape(homeFigure({ x: 14, y: 196, offset: 60 }, part(QQBasketGuard, figureFields(LINES)), LID)),
        battle: gearBattle('EvoluGameCtrl', QQEvoluGameCtrl, GOOSE_BOARD, {
          homes: 'QQmap',
          bosses: { hasNumber: true },
        }),
        front: walkers(QQStrollers, Stroller, SIZE),
        signs: taskStrip(QQTasks),
        left: LEFT,
        right: [...RIGHT, REPORT],
        panels: [
          dungeonPanel(QQDungeonsNewCtrl, gang(), 'doorOfGeese'),
          soldierPanel(QQUIVentrelAgeInfo, QQUIVentrelAgeInfoRoleItem),
          cardPanel(QQDrawCardCtrl),
        ],
      },
      part(QQUIHome, {
        ...homeFields('EvoluGameCtrl', QQEvoluGameCtrl),
        ndDrawCard: at('ndDrawCard'),
        ndTask: at('root/ndUI/ndTask'),
        bg2: at('bg2'),
        animation: at('animation'),
        ...hubButtons('left', LEFT),
        ...hubButtons('right', RIGHT),
      }),
      part(GuideGearHome, { Board: GooseBoard }),
      part(QQVentrelReportItem, hubButtons('right', [REPORT])),
    ),
  ),
);
