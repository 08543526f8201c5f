import { at, Label, type NodeDesc, node, part, prefab, Widget } from '@/engine';
import { GuideGearHome } from '@/gearboard';
import { EvoluGameCtrl } from '@/worlds/main/battle/EvoluGameCtrl';
import { UIHome } from '@/worlds/main/hub/UIHome';
import { VentrelReportItem } from '@/worlds/main/hub/VentrelReportItem';
import { HubLandscape } from '@/worlds/shared/hub/HubLandscape';
import { HubTabBar } from '@/worlds/shared/hub/HubTabBar';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { box, plate, tileButton } from '../../../interface/kit';
import { sky } from '../../../load/ageWheel';
import { battleView } from '../../parts/battleView';
import { dungeonPanel } from '../../parts/dungeonPanel';
import { hubColumn, taskStrip } from '../../parts/hubButtons';
import { landscape, panelGround, walkers } from '../../parts/hubScene';
import { hubTabs } from '../../parts/hubTabs';
import { soldierPanel } from '../../parts/soldierPanel';

const BUTTONS = 'root/ndUI';
const left = (name: string) => at(`${BUTTONS}/left/${name}`);
const right = (name: string) => at(`${BUTTONS}/right/${name}`);

/** Hangs from the title of the level. */
const ageSign = (): NodeDesc =>
  node('age', {}, part(TopEdge, { distance: 252 }), plate({ name: 'sign', look: 'own', w: 156 }));

export default prefab(() =>
  node(
    'UIHome',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    sky(),
    landscape(),
    battleView(),
    walkers(),
    box(
      'root',
      {},
      node(
        'ndUI',
        { w: 750, h: 1334 },
        ageSign(),
        taskStrip(),
        hubColumn(
          'left',
          tileButton({ name: 'btnStore2', icon: 'store', key: '商店' }),
          tileButton({ name: 'btnSign', icon: 'calendar', key: '签到' }),
          tileButton({ name: 'btnTruntable', icon: 'wheel', key: '转盘' }),
          tileButton({ name: 'btnProp', icon: 'potion', key: '药水' }),
          tileButton({ name: 'btnVideoTime', icon: 'video', key: '视频奖励' }),
        ),
        hubColumn(
          'right',
          tileButton({ name: 'btnSetting', icon: 'cog', key: '设置' }),
          tileButton({ name: 'btnMoreGame', icon: 'pad', key: '小游戏' }),
          tileButton({ name: 'btnMainLine', icon: 'book', key: '剧情' }),
          tileButton({ name: 'btnOffLine', icon: 'chest', key: '挂机奖励' }),
          tileButton({ name: 'btn_Report', icon: 'report', key: '反馈' }),
        ),
      ),
    ),
    dungeonPanel(),
    soldierPanel(),
    node('world', { w: 750, h: 1334, active: false }, panelGround()),
    hubTabs(),
    part(UIHome, {
      togCon: at('ndBottom', HubTabBar),
      ndBg: at('ndBg', HubLandscape),
      bg2: at('bg2'),
      animation: at('animation'),
      ndUI: at(BUTTONS),
      labAge: at(`${BUTTONS}/age/sign/text`, Label),
      ndMain: at('EvoluGameCtrl', EvoluGameCtrl),
      ndDungeonsNew: at('ndDungeonsNew'),
      gearAgeInfo: at('ndGearAgeInfo'),
      ndWorld: at('world'),
      btnVideoSpeed: at('EvoluGameCtrl/corner/btnVideoSpeed'),
      btnStore2: left('btnStore2'),
      btnSign: left('btnSign'),
      btnTruntable: left('btnTruntable'),
      btnProp: left('btnProp'),
      btnVideoTime: left('btnVideoTime'),
      btnSetting: right('btnSetting'),
      btnMoreGame: right('btnMoreGame'),
      btnMainLine: right('btnMainLine'),
      btnOffLine: right('btnOffLine'),
    }),
    part(GuideGearHome),
    part(VentrelReportItem, { btn_Report: right('btn_Report') }),
  ),
);
