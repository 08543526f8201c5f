import {
  box,
  button,
  FACE,
  icon,
  iconPath,
  inLine,
  kitPicture,
  paper,
  picture,
  popup,
  rays,
  row,
  stretched,
  text,
  well,
} from '@content/interface/kit';
import { at, type ComponentClass, type NodeDesc, node, part, pic, Sprite, type SpriteFrame } from '@/engine';
import { OpenAin } from '@/framework';
import { type Bound, gift, gulp, type Screen, under } from './bound';

/** Pictures of goods, in the order of both screens: gold, diamonds, meat, points. */
const goods = (): SpriteFrame[] =>
  (['coin', 'gem', 'meat', 'star'] as const).map((name) => kitPicture(iconPath(name, 74)));

// ---- seven days: each day that is taken has a bite in it

const DAYS = ['第一天', '第二天', '第三天', '第四天', '第五天', '第六天', '第七天'];
const CELL = { w: 178, h: 168 };

const crumb = (size: number, i: number): NodeDesc =>
  picture('bar/white', { name: 'crumb', w: size, h: size, x: (i - 2) * 16, angle: 30 * i, tint: 0xf6dca6 });

const day = (key: string, i: number, ground: number): NodeDesc => {
  const last = i === 6;
  const w = last ? 3 * CELL.w + 32 : CELL.w;
  const x = last ? 0 : ((i % 3) - 1) * (CELL.w + 16);
  const corner = { x: w / 2 + 1, y: CELL.h / 2 + 1, w: 180, h: 180 };
  return row(
    { name: `${i + 1}`, w, h: CELL.h, x, y: (1 - Math.floor(i / 3)) * (CELL.h + 18), colour: last ? 'gold' : 'cream' },

    last && rays({ size: 176, x: 20, y: 2 }),
    text({ name: 'text_day', key, size: 23, style: 'ink', align: 'left', x: 16 - w / 2, y: 62, w: 80 }),
    icon('gem', { size: 74, x: last ? 20 : 0, y: 6, scale: last ? 1.4 : 1 }),
    text({ text: 'x0', size: last ? 44 : 30, x: last ? 166 : 0, y: last ? 4 : -54, w: 150 }),
    last && gulp('idle', { x: -170, y: -76, scale: 0.52 }),
    stretched('frame/chosen', { name: 'glow', w: w + 16, h: CELL.h + 16, active: false }),
    paper({ name: 'shade', w, h: CELL.h, opacity: 120, active: false }),
    box('getted', { active: false }, gift('bite', { ...corner, tint: ground }), gift('bite-edge', corner)),
    box('crumbs', { x: w / 2 - 40, y: 46, active: false }, [9, 14, 11, 16, 10].map(crumb)),
  );
};

export type SignScreen = Screen &
  Bound<'btnClose' | 'btnGet' | 'btnGetDouble' | 'btnGetOnceMore' | 'ndLayout' | 'ndSignTag'> & {
    rwdIconImgs: SpriteFrame[];
  };
/** `ground`: what shows where he has bitten, the colour of the theme's wells. */
export const sign = (name: string, screen: ComponentClass<SignScreen>, ground = 0xf4dcaa): NodeDesc =>
  popup(
    name,
    { w: 650, h: 826, title: '七日签到' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnClose', 'ndLayout'),
      ...under('root/ndLayout', 'btnGet', 'btnGetDouble', 'btnGetOnceMore', 'ndSignTag'),
      rwdIconImgs: goods(),
    }),
    well({ w: 606, h: 588, y: 54 }),
    box('days', { y: 54 }, ...DAYS.map((key, i) => day(key, i, ground))),
    box(
      'ndLayout',
      { y: -306 },
      button({ name: 'btnGetDouble', colour: 'purple', height: 104, w: 272, x: -146, key: '双倍获取', icon: 'video' }),
      button({ name: 'btnGet', colour: 'yellow', height: 104, w: 272, x: 146, key: '立即签到' }),
      inLine(
        { name: 'ndSignTag', x: -146, gap: 10 },
        icon('check', { size: 50 }),
        text({ key: '已签到', size: 34, style: 'ink' }),
      ),
      button({
        name: 'btnGetOnceMore',
        colour: 'purple',
        height: 104,
        w: 272,
        x: 146,
        key: '多签一天',
        icon: 'video',
        active: false,
      }),
    ),
  );

// ---- the wheel: his tongue picks the prize

const SECTORS = 8;
const DISC = 552;
const LAMPS = 5;

/** A turn to the left counts up, so the prizes follow each other against the clock. */
const prize = (_: unknown, i: number): NodeDesc => {
  const a = Math.PI / 2 + (i * 2 * Math.PI) / SECTORS;
  return box(
    `rwd_${i + 1}`,
    { x: 180 * Math.cos(a), y: 180 * Math.sin(a) },
    icon('coin', { size: 62, y: 15 }),
    text({ text: '0', size: 27, y: -27, w: 104 }),
  );
};
const lamp = (_: unknown, i: number): NodeDesc =>
  picture(
    'wheel/lamp-on',
    { name: `lamp${i + 1}`, w: 48, h: 48, x: (i - (LAMPS - 1) / 2) * 66 },
    picture('wheel/lamp-off', { name: 'mask', w: 48, h: 48, active: false }),
    icon('check', { name: 'gou', size: 34, active: false }),
  );

export type WheelScreen = Screen &
  Bound<'btnClose' | 'btnTrun' | 'pointer' | 'ndBallContent' | 'ndVideoIcon'> & { iconImgs: SpriteFrame[] };
/** `hint`: what a player should know of its turns. */
export const wheel = (
  name: string,
  screen: ComponentClass<WheelScreen>,
  hint = '每次抽奖会增加奖励！抽奖次数每天重置',
): NodeDesc =>
  popup(
    name,
    { w: 640, h: 900, y: -40, title: '幸运转盘' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnClose', 'btnTrun', 'ndBallContent'),
      pointer: at('root/table/pointer'),
      ndVideoIcon: at('root/btnTrun/video'),
      iconImgs: goods(),
    }),
    box(
      'table',
      { y: 78 },
      picture('wheel/disc', { w: DISC, h: DISC }),
      box('rwds', {}, Array.from({ length: SECTORS }, prize)),
      node('hub', { w: 170, h: 170 }, part(Sprite, { frame: pic('prefabs', 'gifts/hub'), sizeMode: 'raw' })),
      // His mouth lies a little below the middle of his face; the tongue starts in it.
      gift('lick', { name: 'pointer', w: 80, h: 290 }),
    ),
    box('ndBallContent', { y: -250 }, Array.from({ length: LAMPS }, lamp)),
    text({ key: hint, size: 22, style: 'soft', y: -300, w: 560 }),
    button(
      { name: 'btnTrun', colour: 'yellow', height: 104, w: 300, y: -390, key: '抽奖' },
      // From the second spin of a day on it costs a video, and looks like it.
      stretched(
        'button/purple-104',
        { name: 'video', w: 310, h: 114 },
        inLine({ y: FACE, gap: 10 }, icon('video', { size: 58 }), text({ key: '抽奖', size: 44 })),
      ),
      picture(
        'button/disabled-104',
        { name: 'gray', w: 310, h: 114, type: 'sliced', active: false },
        text({ key: '抽奖', size: 44, y: FACE }),
      ),
    ),
  );
