import { box, text } from '@content/interface/kit';
import { type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { PENNANT } from '../draw/pennant';

/** In the order in which code counts them. */
const SKILLS = [
  ['freeze', '冰冻'],
  ['wave', '冲击波'],
  ['push', '击退'],
  ['star', '陨石'],
  ['rage', '狂暴'],
] as const;
const BOSSES = [
  ['boss4', '海象船长'],
  ['boss2', '狮身大猫'],
  ['boss5', '斗牛犬将军'],
  ['boss3', '黑甲蛤蟆'],
] as const;

const sheets = (list: readonly (readonly [string, string])[]): NodeDesc[] =>
  list.map(([name, key]) =>
    node(
      name,
      { active: false },
      part(Sprite, { frame: pic('lanegames', `banner/${name}`), sizeMode: 'raw' }),
      text({ name: 'labName', key, size: 42, x: 46, w: 236 }),
    ),
  );

/** "ndTips" for skills and "ndTipsBoss" for bosses; they slide in over the lane, above the heads. */
export const skillBanner = (y: number): NodeDesc => box('ndTips', { y, w: PENNANT.w, h: PENNANT.h }, sheets(SKILLS));
export const bossBanner = (y: number): NodeDesc => box('ndTipsBoss', { y, w: PENNANT.w, h: PENNANT.h }, sheets(BOSSES));
