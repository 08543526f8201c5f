import { type Item, type NodeDesc, node, part, Sprite } from '@/engine';
import type { Quality } from '../draw/colours';
import type { IconName } from '../draw/icons';
import { box, icon, kitPicture, type Place, picture, place, stretched, type TextOptions, text } from './basics';

export const CARD = { w: 138, h: 188 };
export type CardLook = Quality | 'empty' | 'locked' | 'back';

export interface CardOptions extends Place {
  look?: CardLook;
  icon?: IconName;
  /** "labLevel" */
  level?: string;
  /** Shows the copies below: "ndPro" with "spr1" (on the way), "spr2" and "ndArr" (enough), "labPro". */
  copies?: boolean;
  /** Shows a name there instead: "labName". */
  title?: boolean;
}
/** A card; its picture is the child "sprIcon", its frame the node's own sprite. */
export const card = (options: CardOptions, ...items: Item[]): NodeDesc => {
  const { look = 'common', level, copies, title } = options;
  return node(
    options.name ?? 'card',
    place(options, CARD.w, CARD.h),
    part(Sprite, { frame: kitPicture(`card/${look}`), sizeMode: 'custom' }),
    icon(options.icon ?? 'star', { name: 'sprIcon', size: 74, y: 14, active: options.icon !== undefined }),
    level !== undefined && text({ name: 'labLevel', text: level, size: 21, y: -37, w: 100 }),
    title && text({ name: 'labName', size: 21, y: -64, w: 104 }),
    copies && cardCopies({ y: -64 }),
    items,
  );
};
const cardCopies = (options: Place): NodeDesc => {
  const strip = (name: string, colour: string, active = true) =>
    node(
      name,
      { w: 102, h: 21, active },
      part(Sprite, { frame: kitPicture(`bar/${colour}-24`), type: 'filled', sizeMode: 'custom' }),
    );
  const size = { w: 110, h: 29 };
  return box(
    'ndPro',
    options,
    stretched('bar/track-24', { name: 'track', ...size }),
    strip('spr1', 'blue'),
    strip('spr2', 'green', false),
    stretched('bar/rim-24', { name: 'rim', ...size }),
    text({ name: 'labPro', text: '0/0', size: 20, w: 96 }),
    icon('up', { name: 'ndArr', size: 37, x: 54, y: 10, active: false }),
  );
};

export interface RewardOptions extends Place, Pick<TextOptions, 'text'> {
  name: string;
  icon: IconName;
  w?: number;
  h?: number;
  names?: { icon?: string; text?: string };
  rays?: boolean;
}
/** A reward in its well: large icon, amount below it ("labNum"). */
export const reward = (options: RewardOptions, ...items: Item[]): NodeDesc => {
  const { name, w = 200, h = 170, names = {}, rays = true } = options;
  const size = Math.min(w, h) * 0.62;
  return stretched(
    'panel/well',
    { ...options, name, w, h },
    rays && picture('effect/rays', { name: 'rays', w: h * 1.02, h: h * 1.02, y: h * 0.08, opacity: 130 }),
    icon(options.icon, { name: names.icon ?? 'sprIcon', size, y: h * 0.1 }),
    text({
      name: names.text ?? 'labNum',
      text: options.text ?? 'x0',
      size: Math.round(h * 0.22),
      y: -h * 0.34,
      w: w - 20,
    }),
    items,
  );
};
