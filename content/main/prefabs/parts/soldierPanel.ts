import {
  badge,
  box,
  button,
  FitWidth,
  icon,
  iconButton,
  inLine,
  kitPicture,
  panel,
  picture,
  plate,
  priceButton,
  row,
  stretched,
  text,
} from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, Skeleton, Sprite, Widget } from '@/engine';
import { LatePicture } from '@/worlds/shared/hub/LatePicture';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { AgeView } from '@/worlds/shared/soldiers/AgeView';
import { SoldierHead } from '@/worlds/shared/soldiers/SoldierHead';
import type { SoldierItem } from '@/worlds/shared/soldiers/SoldierItem';
import type { SoldierPanel } from '@/worlds/shared/soldiers/SoldierPanel';
import { Spread } from '@/worlds/shared/soldiers/Spread';
import { ageView } from './ageView';
import { panelGround } from './panelGround';

const PANEL = 'ndGearAgeInfo';
/** A row, without the ink line. */
const ROW = { w: 702, h: 134 };
const BUTTON = { w: 180, x: 250, y: 4 };
const PLATE = 114;

/** What is paid with gold: words, and "Layout" with "labNum". */
const price = (y: number, size: number, room: number, word?: string): NodeDesc =>
  inLine(
    { name: 'Layout', y, gap: 9 },
    word !== undefined && text({ name: 'word', key: word, size }),
    icon('coin', { size: size * 1.35 }),
    text({ name: 'labNum', text: '0', size }),
    part(FitWidth, { room }),
  );

/** From the present age to the next, or into the next time line. */
export const ages = (): NodeDesc =>
  box(
    'ages',
    { w: 704, h: 432 },
    panel({ w: 704, h: 396, y: -18, titleName: 'labTimeLine' }),
    ageView({ name: 'ndLeft', w: 244, x: -200, y: 22 }),
    ageView({ name: 'ndRight', w: 244, x: 200, y: 22, look: 'gold' }),
    box(
      'ndMid',
      {},
      picture('panel/arrow', { name: 'arrow', w: 112, h: 102, y: 28 }),
      button({ name: 'btnEvo', w: 370, height: 84, y: -143 }, price(4.5, 37, 336, '进化')),
    ),
    travel(),
    text({
      name: 'theEnd',
      key: '历史到此为止，午饭还在继续！',
      size: 30,
      style: 'ink',
      y: -150,
      w: 600,
      active: false,
    }),
    iconButton({ name: 'btnAgeInfo', icon: 'hourglass', size: 66, iconSize: 44, x: 322, y: 166 }),
  );

const travel = (): NodeDesc => {
  const drifting = (name: string, x: number, angle: number): NodeDesc =>
    node(
      name,
      { x, angle },
      node('sprIcon', { w: 124, h: 138 }, part(Sprite, { sizeMode: 'custom' })),
      part(AgeView, { sprIcon: at('sprIcon', Sprite) }),
    );
  return box(
    'ndTimeLine',
    { y: 30 },
    node(
      'portal',
      { w: 622, h: 202 },
      part(Sprite, { sizeMode: 'custom' }),
      part(LatePicture, { bundle: 'prefabs', path: 'ages/portal' }),
    ),
    stretched('frame/ring-own', { name: 'ring', w: 640, h: 214 }),
    drifting('from', -216, 13),
    drifting('to', 216, -11),
    button(
      { name: 'btnTimeLine', w: 440, height: 84, y: -143 },
      text({ name: 'labName', key: '前往下一时间线', size: 26, y: 24, w: 400 }),
      price(-13, 34, 400),
      text({ name: 'labName1', key: '免费前往下一时间线', size: 34, y: 5, w: 400 }),
    ),
    text({ name: 'rule', key: '金币和士兵重新开始，钻石和卡牌保留', size: 20, style: 'soft', y: -204, w: 600 }),
  );
};

/** The price stands in "layout/text"; the word at the top of a row that can't grow any more is "fulltag". */
const purchase = (size = 32): NodeDesc[] => [
  priceButton({ name: 'btn', ...BUTTON, size, rest: 0.12 }),
  badge({ name: 'fulltag', colour: 'gold', w: 110, x: BUTTON.x, y: 4, key: 'MAX', active: false }),
];

const base = (): NodeDesc =>
  row(
    { name: 'ndHomeBase', w: ROW.w, h: 112 },
    stretched(
      'frame/rare',
      { name: 'view', w: 96, h: 96, x: -290, y: 4 },
      node('sprIcon', { w: 74, h: 82, y: 2 }, part(Sprite, { sizeMode: 'custom' })),
      part(AgeView, { sprIcon: at('sprIcon', Sprite) }),
    ),
    text({ name: 'name', size: 27, style: 'ink', align: 'left', x: -222, y: 26, w: 350 }),
    icon('heart', { size: 36, x: -203, y: -18 }),
    text({ name: 'value', size: 28, style: 'ink', align: 'left', x: -178, y: -18 }),
    text({ name: 'value_add', size: 23, style: 'gain', align: 'left', y: -18 }),
    purchase(),
  );

/** A soldier on his plate. */
export const soldierHead = (name: string, x: number, scale: number, hasLock: boolean): NodeDesc =>
  stretched(
    'frame/common',
    { name, w: PLATE, h: PLATE, x, y: 5, scale },
    stretched('frame/chosen', { name: 'glow', w: PLATE + 14, h: PLATE + 14, active: false }),
    picture('effect/shadow', { w: 84, h: 17, y: -37 }),
    node('icon', { w: 92, h: 92, y: 3 }, part(Sprite, { sizeMode: 'custom' })),
    node('figure', { y: -38, active: false }, part(Skeleton)),
    hasLock && icon('lock', { name: 'lock', size: 52, x: 32, y: -30 }),
    part(SoldierHead, {
      icon: at('icon', Sprite),
      figure: at('figure', Skeleton),
      glow: at('glow'),
      ...(hasLock && { lock: at('lock') }),
    }),
  );

const attribute = (name: string, sign: 'sword' | 'heart', x: number): NodeDesc =>
  inLine(
    { name, align: 'left', x, y: -21, gap: 6 },
    icon(sign, { size: 34 }),
    inLine(
      { name: 'texts', gap: 6 },
      text({ name: 'text', size: 28, style: 'ink' }),
      text({ name: 'text_add', size: 22, style: 'gain' }),
    ),
    part(FitWidth, { room: 174 }),
  );

/** `slot` counts from 0; the first row's name is known to the lessons on the home screen. */
const soldier = (slot: number, item: ComponentClass<SoldierItem>): NodeDesc => {
  const name = slot ? `RoleItem${slot + 1}` : 'RoleItem';
  return row(
    { name, ...ROW },
    soldierHead('ndHead1', -288, 1, true),
    soldierHead('ndHead2', -219, 0.6, false),
    icon('arrow', { name: 'ndArrow', size: 28, x: -264, y: 5 }),
    plate({ name: 'ndFlag', w: 76, h: 28, size: 20, x: -288, y: -51, text: 'Lv.1' }),
    box(
      'ndInfo',
      {},
      text({ name: 'lblName', size: 28, style: 'ink', align: 'left', y: 28, w: 320 }),
      box('ndAttrList', {}, attribute('attack', 'sword', 0), attribute('health', 'heart', 182)),
    ),
    text({ name: 'text', key: '继承自上个时代', size: 20, style: 'soft', align: 'left', x: -174, y: -46, w: 300 }),
    text({ name: 'text_lock', key: '还没入伍', size: 25, style: 'soft', align: 'left', x: -210, y: -21, w: 300 }),
    purchase(),
    part(item, {
      lblName: at('ndInfo/lblName', Label),
      ndInfo: at('ndInfo'),
      ndHead1: at('ndHead1'),
      ndHead2: at('ndHead2'),
      ndArrow: at('ndArrow'),
      ndFlag: at('ndFlag'),
      ndAttrList: at('ndInfo/ndAttrList'),
      bgImgs: ['common', 'rare', 'epic'].map((quality) => kitPicture(`frame/${quality}`)),
      btn: at('btn'),
      lblBtnText: at('btn/layout/text', Label),
    }),
  );
};

/** What the panel's class binds of "ages". */
export const ageFields = () => ({
  btnAgeInfo: at('ages/btnAgeInfo'),
  ndLeft: at('ages/ndLeft'),
  ndMid: at('ages/ndMid'),
  ndRight: at('ages/ndRight'),
  btnEvo: at('ages/ndMid/btnEvo'),
  ndTimeLine: at('ages/ndTimeLine'),
  btnTimeLine: at('ages/ndTimeLine/btnTimeLine'),
  labTimeLine: at('ages/panel/ribbon/labTimeLine', Label),
  theEnd: at('ages/theEnd'),
});

/** The hub's soldier tab, "ndGearAgeInfo". */
export const soldierPanel = (panel: ComponentClass<SoldierPanel>, item: ComponentClass<SoldierItem>): NodeDesc =>
  node(
    PANEL,
    { w: 750, h: 1334, active: false },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    panelGround(),
    node('top', {}, part(TopEdge, { distance: 116 })),
    ages(),
    base(),
    box(
      'roles',
      {},
      [0, 1, 2].map((slot) => soldier(slot, item)),
    ),
    part(Spread, {
      pieces: [
        at('ages'),
        at('ndHomeBase'),
        ...['RoleItem', 'RoleItem2', 'RoleItem3'].map((name) => at(`roles/${name}`)),
      ],
      above: at('top', TopEdge),
      below: 172,
      widest: 34,
    }),
    part(panel, {
      ...ageFields(),
      ndHomeBase: at('ndHomeBase'),
      ndRoles: at('roles'),
    }),
  );
