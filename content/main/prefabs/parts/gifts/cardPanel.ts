import {
  bar,
  box,
  button,
  CARD,
  card,
  FACE,
  FitWidth,
  icon,
  iconButton,
  inLine,
  listView,
  panel,
  picture,
  row,
  secondFace,
  stretched,
  text,
} from '@content/interface/kit';
import {
  at,
  type Component,
  type ComponentClass,
  Label,
  Layout,
  type NodeDesc,
  node,
  part,
  Sprite,
  VirtualList,
  Widget,
} from '@/engine';
import { BaseButton } from '@/framework';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { panelGround } from '../panelGround';
import { type Bound, gulp, type Labels } from './bound';
import { ReachDown } from './ReachDown';

/** From the upper edge of the slots' panel down to the list. */
const ABOVE = 436;
const SHOP = 292;

/** Its y is its upper edge. */
const hanging = (desc: NodeDesc): NodeDesc => ({ ...desc, props: { ...desc.props, ay: 1 } });

/** The template of every card in the tab. */
const item = (): NodeDesc =>
  card(
    { name: 'ndtemp', level: 'LV.1', copies: true, icon: 'star', active: false },
    part(BaseButton, { transition: 'scale' }),
  );

const slot = (): NodeDesc =>
  box(
    'slot',
    { w: CARD.w, h: CARD.h },
    picture('card/empty', { name: 'empty', w: CARD.w, h: CARD.h }),
    box('card', {}),
    picture(
      'card/locked',
      { name: 'lock1', w: CARD.w, h: CARD.h, active: false },
      icon('lock', { size: 62, y: 30 }),
      button(
        { name: 'btn', colour: 'blue', height: 56, w: 118, y: -50 },
        inLine(
          { y: FACE, gap: 5 },
          icon('video', { name: 'videoIcon', size: 34 }, secondFace('purple', 'blue', 56)),
          icon('gem', { name: 'goodIcon', size: 32 }),
          text({ text: '0/2', size: 24 }),
          part(FitWidth, { room: 100 }),
        ),
      ),
    ),
    picture(
      'card/locked',
      { name: 'lock2', w: CARD.w, h: CARD.h, active: false, opacity: 170 },
      icon('lock', { size: 52, y: 34 }),
      text({ size: 23, style: 'ink', w: 112, h: 84, wrap: true, y: -36 }),
    ),
    stretched(
      'frame/ring-own',
      { name: 'toggle', w: CARD.w + 12, h: CARD.h + 8, active: false },
      picture('round/green-66', { name: 'here', w: 66, h: 66, y: -88 }, icon('refresh', { size: 34, y: 3 })),
    ),
  );

/** Summon level: how good the next draws are. */
const summon = (): NodeDesc =>
  row(
    { name: 'summon', w: 702, h: 80, y: -332 },
    picture('badge/dot', { name: 'seat', w: 1, h: 1 }),
    icon('star', { name: 'sign', size: 78, x: -302, y: 5 }),
    text({ name: 'labLevel', text: '1', size: 31, x: -302, y: 2 }),
    text({ key: '召唤等级', size: 23, style: 'ink', align: 'left', x: -250, y: 23, w: 300 }),
    bar({ name: 'exp', w: 386, colour: 'yellow', x: -56, y: -11, label: 'labEx', text: '0/10', progress: 0 }),
    iconButton({ name: 'btnInfo', icon: 'info', size: 66, x: 210, y: 4 }),
    iconButton({ name: 'btnBuff', icon: 'up', size: 66, x: 294, y: 4 }),
  );

const draw = (name: string, colour: 'purple' | 'blue' | 'yellow'): NodeDesc => {
  const price = (layout: string, sign: 'video' | 'gem') =>
    inLine({ name: layout, y: FACE - 21, gap: 6 }, icon(sign, { size: 40 }), text({ name: 'labNum', size: 30 }));
  return button(
    { name, colour, height: 104, w: 222, calm: true },
    text({ name: 'lbl_title', size: 34, y: FACE + 22, w: 192 }),
    price('diamond_layout', 'gem'),
    price('video_layout', 'video'),
  );
};

export type CardPanel = Component &
  Labels<'labCardNum' | 'labLevel' | 'labEx'> &
  Bound<'ndTips' | 'ndScroll' | 'ndHeight' | 'ndtemp' | 'ndBattles' | 'btns' | 'ndComplete' | 'btnInfo' | 'btnBuff'> &
  Bound<'ndList', VirtualList> &
  Bound<'sprPro', Sprite>;

/** The hub's card tab. Everything hangs from the top edge but the draw buttons, which stand on the tab bar. */
export const cardPanel = (controller: ComponentClass<CardPanel>): NodeDesc =>
  node(
    'ndDrawCard',
    { w: 750, h: 1334, active: false },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    panelGround(),
    node(
      'top',
      {},
      part(TopEdge, { distance: 136 }),
      panel({ name: 'slots', w: 716, h: 262, y: -146, title: '出战卡牌', bolts: false }),
      box(
        'battles',
        { y: -158, scale: 0.87 },
        node(
          'ndBattles',
          { h: CARD.h },
          part(Layout, { type: 'horizontal', spacingX: 18, resize: 'container' }),
          part(FitWidth, { room: 768 }),
          slot(),
        ),
      ),
      summon(),
      text({ key: '我的卡牌', size: 30, align: 'left', x: -344, y: -404, w: 380 }),
      text({ name: 'labCardNum', text: '0/32', size: 28, align: 'right', x: 344, y: -404 }),
      node(
        'ndHeight',
        { w: 750, h: 906, ay: 1 },
        part(ReachDown, { above: at('..', TopEdge), below: SHOP }),
        hanging(listView({ name: 'ndScroll', w: 750, h: 470, y: -ABOVE, columns: 5, gap: 6, gapX: 2, pad: 6 }, item())),
      ),
    ),
    node(
      'ndTips',
      { active: false },
      gulp('sleep', { y: -260, scale: 1.2 }),
      text({ key: '卡牌馆空空如也，快去获取卡牌吧~', size: 28, w: 600, y: -300 }),
    ),
    node(
      'shop',
      { w: 750, h: SHOP },
      part(Widget, { bottom: 0 }),
      stretched('panel/foot', { name: 'wood', w: 774, h: SHOP + 12, y: -4 }),
      inLine({ name: 'btns', y: 78, gap: 18 }, draw('btn1', 'purple'), draw('btn2', 'blue'), draw('btn3', 'yellow')),
      text({ name: 'complete', key: '已达最大数量', size: 40, y: 78, w: 600, active: false }),
    ),
    part(controller, {
      labCardNum: at('top/labCardNum', Label),
      ndTips: at('ndTips'),
      ndList: at('top/ndHeight/ndScroll', VirtualList),
      ndScroll: at('top/ndHeight/ndScroll'),
      ndHeight: at('top/ndHeight'),
      ndtemp: at('top/ndHeight/ndScroll/content/ndtemp'),
      ndBattles: at('top/battles/ndBattles'),
      sprPro: at('top/summon/exp/bar', Sprite),
      labLevel: at('top/summon/labLevel', Label),
      labEx: at('top/summon/exp/labEx', Label),
      btns: at('shop/btns'),
      ndComplete: at('shop/complete'),
      btnInfo: at('top/summon/btnInfo'),
      btnBuff: at('top/summon/btnBuff'),
    }),
  );
