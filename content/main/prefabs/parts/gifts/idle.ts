import { bar, box, button, icon, inLine, picture, plate, popup, text, well } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, part, RichText, Skeleton, Sprite } from '@/engine';
import { OpenAin } from '@/framework';
import { type Bound, gift, gulp, type Labels, richText, type Screen, takeOrDouble, under } from './bound';

// ---- idle reward: he was to watch the diamonds, and fell asleep on them

/** Its place is that of its lower edge. */
const standing = (desc: NodeDesc): NodeDesc => ({ ...desc, props: { ...desc.props, ay: 0 } });

export type IdleScreen = Screen &
  Bound<'ndItemGold' | 'ndItemDiamond' | 'btnClose' | 'btnGet' | 'btnVideo' | 'snore' | 'heap'> &
  Bound<'labTime', RichText> &
  Labels<'labSpeed' | 'labLimit'> & { gulp: Skeleton };
export const idleReward = (name: string, screen: ComponentClass<IdleScreen>): NodeDesc =>
  popup(
    name,
    { w: 620, h: 740, title: '挂机奖励' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'ndItemGold', 'ndItemDiamond', 'btnClose', 'btnGet', 'btnVideo', 'snore', 'heap'),
      labTime: at('root/labTime', RichText),
      labSpeed: at('root/speed/labSpeed', Label),
      labLimit: at('root/speed/labLimit', Label),
      gulp: at('root/gulp', Skeleton),
    }),
    well({ w: 560, h: 330, y: 136 }),
    picture('effect/glow', { w: 420, h: 300, y: 110 }),
    gulp('sleep', { y: 40, scale: 0.88 }, 'rare'),
    standing(gift('heap', { w: 520, h: 170, y: -47 })),
    box(
      'snore',
      {},
      text({ name: 'small', text: 'z', size: 40, x: 116, y: 196, angle: 10 }),
      text({ name: 'large', text: 'Z', size: 56, x: 160, y: 238, angle: 14 }),
    ),
    richText({ name: 'labTime', size: 30, y: -62 }),
    box('ndItemGold', { active: false }),
    box(
      'ndItemDiamond',
      { y: -130 },
      icon('gem', { size: 84, x: -62 }),
      text({ name: 'labNum', text: '0', size: 62, align: 'left', x: -8, w: 170 }),
    ),
    inLine(
      { name: 'speed', y: -190, gap: 8 },
      text({ key: '宝石效率', size: 23, style: 'soft' }),
      text({ name: 'labSpeed', text: '10/h', size: 23, style: 'ink' }),
      text({ text: '·', size: 23, style: 'soft' }),
      text({ name: 'labLimit', size: 23, style: 'soft' }),
    ),
    takeOrDouble(),
  );

// ---- video milestones: four little ones, each has eaten more than the one before

const ROAD = 456;
/** The bar's steps put the milestones at these parts of it. */
const X = [0, 0.35, 0.65, 1].map((part) => (part - 0.5) * ROAD);
const milestone = (x: number, i: number): NodeDesc => {
  const scale = 0.9 + 0.07 * i;
  const size = { w: 132, h: 150, scale, y: 75 * scale - 70 };
  const state = (name: string, path: string, active: boolean) =>
    box(
      name,
      { active },
      gift(path, size),
      name !== 'ndGet' &&
        inLine(
          { name: 'Layout', y: -92, gap: 4 },
          icon('gem', { size: 36 }),
          text({ name: 'labNum', text: 'x0', size: 27 }),
        ),
      name === 'ndGet' && text({ key: '已领取', size: 22, style: 'gain', y: -92, w: 130 }),
    );
  return box(
    `item${i + 1}`,
    { x, y: 96 },
    state('ndNormal', 'little-wait', true),
    state('ndFinish', 'little-ready', false),
    state('ndGet', 'little-paid', false),
    plate({ name: 'count', look: 'own', w: 68, y: -148, textName: 'labTime', text: '0' }),
  );
};
export type MilestoneScreen = Screen &
  Bound<'btnGet' | 'btnClose'> &
  Bound<'sprPro', Sprite> &
  Labels<'labTime'> & { ndItem: unknown };
export const videoMilestones = (name: string, screen: ComponentClass<MilestoneScreen>): NodeDesc =>
  popup(
    name,
    { w: 680, h: 590, title: '视频奖励' },
    part(screen, {
      openAniType: OpenAin.Pop,
      ...under('root', 'btnGet', 'btnClose'),
      ndItem: X.map((_, i) => at(`root/item${i + 1}`)),
      sprPro: at('root/progress/bar', Sprite),
      labTime: at('root/labTime', Label),
    }),
    bar({ name: 'progress', w: ROAD, colour: 'green', y: -52, progress: 0 }),
    X.map(milestone),
    text({ name: 'labTime', size: 27, style: 'ink', align: 'left', x: -280, y: -116, w: 250 }),
    text({ key: '每日0点重置', size: 22, style: 'soft', align: 'right', x: 280, y: -116, w: 290 }),
    button({ name: 'btnGet', colour: 'yellow', height: 104, w: 320, y: -204, key: '领取奖励' }),
  );
