import {
  box,
  button,
  card,
  icon,
  iconButton,
  inLine,
  listView,
  pageTab,
  panel,
  popup,
  rays,
  text,
  well,
} from '@content/interface/kit';
import { at, type ComponentClass, Label, Layout, type NodeDesc, node, part, ToggleGroup } from '@/engine';
import { BaseButton, OpenAin } from '@/framework';
import { EvoluParameter } from '@/player';
import type { CardSkillPanel } from '@/worlds/shared/cards/CardSkillPanel';
import type { SkillInfo } from '@/worlds/shared/cards/SkillInfo';
import { panelGround } from '../panelGround';

export const skillInfo = (name: string, screen: ComponentClass<SkillInfo>): NodeDesc =>
  popup(
    name,
    { w: 620, h: 600, title: '技能详情' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ndItem: at('root/ndItem'),
      labName: at('root/labName', Label),
      labInfo: at('root/labInfo', Label),
      btnEquip: at('root/btnEquip'),
      btnUpgrade: at('root/btnUpgrade'),
      btnClose: at('root/btnClose'),
    }),
    rays({ size: 296, x: -150, y: 80 }),
    card({ name: 'ndItem', look: 'rare', level: 'LV.1', copies: true, icon: 'star', scale: 1.6, x: -150, y: 80 }),
    text({ name: 'labName', size: 36, style: 'ink', x: 138, y: 150, w: 276 }),
    text({ name: 'labInfo', size: 26, style: 'soft', x: 138, y: 50, w: 262, h: 120, wrap: true }),
    button({ name: 'btnUpgrade', height: 104, w: 264, x: -143, y: -192, key: '升级', icon: 'up', rest: 0.1 }),
    button({ name: 'btnEquip', colour: 'yellow', height: 104, w: 264, x: 143, y: -192, text: ' ' }),
  );

const LIST = { w: 730, h: 540 };
const tap = () => part(BaseButton, { transition: 'scale' });
const tile = (): NodeDesc => card({ name: 'item', look: 'rare', level: 'LV.1', copies: true, icon: 'star' }, tap());
const skill = (): NodeDesc => {
  const desc = tile();
  return { ...desc, children: [...desc.children, icon('check', { name: 'ndEquip', size: 44, x: 50, y: 74 })] };
};

const slot = (_: unknown, i: number): NodeDesc =>
  well(
    { name: `slot${i + 1}`, w: 164, h: 176 },
    icon('star', { name: 'sprIcon', size: 96, y: 20, active: false }),
    icon('lock', { name: 'ndLock', size: 70, y: 20 }),
    text({ name: 'labName', size: 21, style: 'ink', y: -60, w: 150 }),
    tap(),
  );

const draw = (name: string, colour: 'blue' | 'yellow' | 'purple', x: number, key: string): NodeDesc =>
  button(
    { name, colour, height: 104, w: 222, x, y: -490 },
    text({ name: 'title', key, size: 34, y: 26, w: 190 }),
    inLine(
      { name: 'Layout', y: -17, gap: 6 },
      icon(colour === 'purple' ? 'video' : 'gem', { size: 40 }),
      text({ name: 'labNum', text: '0', size: 30 }),
    ),
  );

/** Cards and skills on two pages. */
export const cardSkillPanel = (name: string, controller: ComponentClass<CardSkillPanel>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    panelGround(),
    panel({ w: 726, h: 900, y: 30, title: '卡牌' }),
    node(
      'togCon',
      { w: 660, h: 66, y: 396 },
      part(ToggleGroup),
      pageTab({ name: 'toggle1', key: '卡牌', w: 320, x: -166, checked: true }),
      pageTab({ name: 'toggle2', key: '技能', w: 320, x: 166 }),
    ),
    box('ndCardUI', { y: -40 }, listView({ name: 'ScrollView', ...LIST, h: 720, columns: 5, gapX: 2, gap: 6 }, tile())),
    box(
      'ndSkillUI',
      { y: -40, active: false },
      node(
        'slots',
        { w: 700, h: 176, y: 274 },
        part(Layout, { type: 'horizontal', spacingX: 10, align: 'center' }),
        Array.from({ length: EvoluParameter.SkillMaxNum }, slot),
      ),
      listView({ name: 'ScrollView', ...LIST, y: -100, columns: 5, gapX: 2, gap: 6 }, skill()),
    ),
    iconButton({ name: 'btnInfo', icon: 'info', size: 66, x: 220, y: 486 }),
    iconButton({ name: 'btnBuff', icon: 'up', size: 66, x: 300, y: 486 }),
    draw('btnDradOne', 'blue', -240, '抽一次'),
    draw('btnDradTen', 'yellow', 0, '抽十次'),
    draw('btnDradTenVideo', 'purple', 240, '抽十次'),
    part(controller, {
      togCon: at('togCon'),
      ndCardUI: at('ndCardUI'),
      ndSkillUI: at('ndSkillUI'),
      btnDradOne: at('btnDradOne'),
      btnDradTen: at('btnDradTen'),
      btnDradTenVideo: at('btnDradTenVideo'),
      btnInfo: at('btnInfo'),
      btnBuff: at('btnBuff'),
    }),
  );
