import type { IconName } from '@content/interface/draw/icons';
import { box, icon, plate, tileButton } from '@content/interface/kit';
import { sky } from '@content/main/load/ageWheel';
import {
  at,
  type Component,
  type ComponentClass,
  type Item,
  Label,
  type Node,
  type NodeDesc,
  node,
  type PartDesc,
  part,
  Widget,
} from '@/engine';
import { HubLandscape } from '@/worlds/shared/hub/HubLandscape';
import { HubTabBar } from '@/worlds/shared/hub/HubTabBar';
import type { HubBattle } from '@/worlds/shared/hub/HubWorld';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { hubColumn } from './hubButtons';
import { hubTabs } from './hubTabs';
import { panelGround } from './panelGround';

/** The buttons beside the battle view, by the names under which the hub's class binds them. */
const BUTTONS = {
  btnStore2: ['store', '商店'],
  btnSign: ['calendar', '签到'],
  btnTruntable: ['wheel', '转盘'],
  btnProp: ['potion', '药水'],
  btnVideoTime: ['video', '视频'],
  btnSetting: ['cog', '设置'],
  btnMoreGame: ['pad', '小游戏'],
  btnMainLine: ['book', '剧情'],
  btnOffLine: ['chest', '挂机'],
  btnDesk: ['phone', '桌面'],
  btnSideBoard: ['gem', '侧边栏'],
  btn_Report: ['report', '反馈'],
} satisfies Record<string, [IconName, string]>;
export type HubButton = keyof typeof BUTTONS;

export interface HomeOptions {
  /** "ndBg", and what belongs to the landscape. */
  landscape: Item;
  battle: NodeDesc;
  /** Between the battle view and the buttons. */
  front?: Item;
  /** What hides with the buttons while a battle runs. */
  signs?: Item;
  left: HubButton[];
  right: HubButton[];
  /** Height of the first ones. */
  buttons?: number;
  /** The panels of the tabs. */
  panels: Item;
}

const tile = (name: HubButton): NodeDesc => {
  const [icon, key] = BUTTONS[name];
  return tileButton({ name, icon, key, red: 'red' });
};

const UI = 'root/ndUI';
/** The places of buttons, for the classes that bind them. */
export const hubButtons = <B extends HubButton>(side: 'left' | 'right', names: readonly B[]) =>
  Object.fromEntries(names.map((name) => [name, at(`${UI}/${side}/${name}`)])) as Record<B, Node>;

/** What every hub binds. `battle` is the class of the battle view, which stands under `view`. */
export const homeFields = <T extends Component & HubBattle>(view: string, battle: ComponentClass<T>) => ({
  togCon: at('ndBottom', HubTabBar),
  ndBg: at('ndBg', HubLandscape),
  ndUI: at(UI),
  labAge: at(`${UI}/age/sign/text`, Label),
  ndMain: at(view, battle),
  ndDungeonsNew: at('ndDungeonsNew'),
  gearAgeInfo: at('ndGearAgeInfo'),
  ndWorld: at('world'),
  btnVideoSpeed: at(`${view}/corner/btnVideoSpeed`),
});

/** The name of the landscape's age hangs from the title of the level. */
const ageSign = (): NodeDesc =>
  node('age', {}, part(TopEdge, { distance: 252 }), plate({ name: 'sign', look: 'own', w: 176 }));

/** The home screen of a world: the battle view between its landscape and its buttons, and the tabs below. */
export const homeScreen = (name: string, options: HomeOptions, ...parts: PartDesc[]): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    sky(),
    options.landscape,
    options.battle,
    options.front,
    box(
      'root',
      {},
      node(
        'ndUI',
        { w: 750, h: 1334 },
        ageSign(),
        options.signs,
        hubColumn('left', options.buttons, options.left.map(tile)),
        hubColumn('right', options.buttons, options.right.map(tile)),
      ),
    ),
    options.panels,
    node(
      'world',
      { w: 750, h: 1334, active: false },
      panelGround(),
      plate({ look: 'sign', w: 280, y: 506, key: '世界' }),
      icon('hourglass', { name: 'wait', size: 110 }),
    ),
    hubTabs(),
    parts,
  );
