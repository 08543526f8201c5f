import {
  backdrop,
  box,
  button,
  icon,
  inLine,
  picture,
  popup,
  rays,
  ribbon,
  stretched,
  text,
} from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, pic, RichText, Sprite } from '@/engine';
import { OpenAin, TranstaLabel } from '@/framework';
import { type Bound, gift, gulp, type Labels, type Screen, under } from './bound';

// ---- rating

const STARS = 5;
export type ScoreScreen = Screen & Bound<'close' | 'YesBtn' | 'scoreLayout'> & Labels<'SeLabel'>;
export const score = (name: string, screen: ComponentClass<ScoreScreen>): NodeDesc =>
  popup(
    name,
    { w: 620, h: 640, title: '为我们评分', close: 'close' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'close', 'YesBtn', 'scoreLayout'),
      SeLabel: at('root/SeLabel', Label),
    }),
    gulp('idle', { y: 66, scale: 0.8 }),
    box(
      'scoreLayout',
      { y: -10 },
      Array.from({ length: STARS }, (_, i) =>
        gift(
          'star-off',
          { name: `star${i + 1}`, w: 104, h: 104, x: (i - 2) * 108 },
          gift('star-on', { name: 'light', w: 104, h: 104, active: false }),
        ),
      ),
    ),
    text({ name: 'SeLabel', key: '你的鼓励,是我们无限的动力~', size: 27, style: 'ink', y: -96, w: 540 }),
    button({ name: 'YesBtn', colour: 'grey', w: 260, y: -208, key: '稍后评价' }),
    text({ name: 'hint', key: '點擊空白區域關閉', size: 24, y: -364, w: 500 }),
  );

// ---- a gift for who comes from a card in the feed

export type ExclusiveScreen = Screen &
  Bound<'ndGet' | 'btnGet' | 'ndReward' | 'ndLight' | 'btnClose'> &
  Labels<'labNum'>;
export const exclusive = (name: string, screen: ComponentClass<ExclusiveScreen>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'ndGet', 'ndReward'),
      btnGet: at('root/ndGet/btnGet'),
      ndLight: at('root/ndReward/ndLight'),
      labNum: at('root/ndReward/labNum', Label),
      btnClose: at('root/ndReward/btnClose'),
    }),
    backdrop({ darkness: 190 }),
    box(
      'root',
      {},
      box(
        'ndGet',
        {},
        picture('effect/glow', { w: 560, h: 560, y: 60 }),
        gift('wrapped', { w: 260, h: 300, y: 60, scale: 1.5 }),
        button({ name: 'btnGet', colour: 'yellow', height: 120, w: 320, y: -280, key: '打开' }),
      ),
      node(
        'ndReward',
        { w: 750, h: 1334, active: false },
        rays({ name: 'ndLight', size: 760, y: 60 }),
        ribbon({ w: 400, y: 400, key: '恭喜获得' }),
        gift('unwrapped', { w: 260, h: 360, y: 70, scale: 1.5 }),
        text({ name: 'labNum', text: 'x100', size: 80, y: -270, w: 500 }),
        text({ name: 'btnClose', key: '点击空白处关闭', size: 28, y: -380, w: 500 }),
      ),
    ),
  );

// ---- shortcut and side bar

const STEP = '1.点击<color=#ffba1a>添加桌面</c>按钮';
const prize = (y: number): NodeDesc =>
  inLine({ name: 'reward', y, gap: 8 }, icon('gem', { size: 70 }), text({ name: 'labNum', text: 'x100', size: 50 }));
const step = (name: string, y: number, words: NodeDesc): NodeDesc =>
  stretched('plate/toast', { name, w: 292, h: 92, x: 138, y }, words);

export type DesktopScreen = Screen & Labels<'labNum'> & Bound<'btnClose' | 'btnGo'>;
export const desktop = (name: string, screen: ComponentClass<DesktopScreen>): NodeDesc =>
  popup(
    name,
    { w: 640, h: 690, title: '添加桌面领奖励', ribbon: { w: 420 } },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnClose', 'btnGo'),
      labNum: at('root/reward/labNum', Label),
    }),
    gift('phone', { w: 270, h: 370, x: -166, y: 76 }),
    text({ key: '领取步骤：', size: 27, style: 'ink', x: 138, y: 222, w: 280 }),
    step(
      'step1',
      152,
      node(
        'text',
        { w: 260 },
        part(RichText, { text: STEP, size: 24, maxWidth: 260, align: 'center' }),
        part(TranstaLabel),
      ),
    ),
    step('step2', 48, text({ key: '2.添加到主屏幕', size: 24, style: 'plain', w: 260, h: 66, wrap: true })),
    { ...prize(-54), props: { ...prize(-54).props, x: 138 } },
    button({ name: 'btnGo', colour: 'yellow', height: 104, w: 320, y: -232, key: '领取奖励' }),
  );

export type SideBarScreen = Screen &
  Labels<'labNum'> &
  Bound<'cblSp', Sprite> &
  Bound<'btnClose' | 'btnGo' | 'btnReward'>;
export const sideBar = (name: string, screen: ComponentClass<SideBarScreen>): NodeDesc =>
  popup(
    name,
    { w: 600, h: 750, title: '侧边栏进入领奖励', ribbon: { w: 420 } },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnClose', 'btnGo', 'btnReward'),
      labNum: at('root/reward/labNum', Label),
      cblSp: at('root/cblSp', Sprite),
    }),
    node(
      'cblSp',
      { w: 270, h: 370, y: 112 },
      part(Sprite, { frame: pic('sideBoard', 'qx_cbl_cbl'), sizeMode: 'custom' }),
    ),
    prize(-130),
    // Where both buttons are gone.
    text({ key: '已领取', size: 34, style: 'gain', y: -256, w: 300 }),
    button({ name: 'btnGo', colour: 'blue', height: 104, w: 320, y: -262, key: '进入侧边栏' }),
    button({ name: 'btnReward', colour: 'yellow', height: 104, w: 320, y: -262, key: '领取奖励', active: false }),
  );
