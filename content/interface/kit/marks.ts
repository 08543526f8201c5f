import { type Item, type NodeDesc, part } from '@/engine';
import type { IconName } from '../draw/icons';
import { icon, inLine, type Place, picture, stretched, type TextOptions, text } from './basics';
import { FitWidth } from './components';

/** Something new waits here. */
export const redDot = (options: Place = {}): NodeDesc =>
  picture('badge/dot', { name: 'red', ...options, w: 32, h: 32 });

export interface BadgeOptions extends Place, Pick<TextOptions, 'text' | 'key'> {
  w?: number;
  colour?: 'red' | 'gold';
  textName?: string;
}
/** A number or a short word on a coloured mark. */
export const badge = (options: BadgeOptions): NodeDesc => {
  const { w = 40, colour = 'red', textName } = options;
  return stretched(
    `badge/${colour}`,
    { name: 'badge', ...options, w, h: 40 },
    text({ name: textName, text: options.text, key: options.key, size: 22, style: 'plain', w: w - 14 }),
  );
};

export interface PlateOptions extends Place, Pick<TextOptions, 'text' | 'key' | 'size' | 'digits'> {
  w: number;
  h?: number;
  /** `sign`: the wooden title. */
  look?: 'ink' | 'own' | 'gold' | 'counter' | 'counter-small' | 'sign';
  textName?: string;
}
const PLATES = {
  ink: { h: 30, style: 'plain', size: 22 },
  own: { h: 44, style: 'light', size: 23 },
  gold: { h: 44, style: 'light', size: 23 },
  counter: { h: 60, style: 'light', size: 27 },
  'counter-small': { h: 50, style: 'light', size: 25 },
  sign: { h: 58, style: 'light', size: 38 },
} as const;
/** A word or a number on a plate of its own. */
export function plate(options: PlateOptions, ...items: Item[]): NodeDesc {
  const { w, look = 'ink', textName } = options;
  const { h, style, size } = PLATES[look];
  const room = w - (look === 'sign' ? 70 : 24);
  return stretched(
    `plate/${look}`,
    { name: 'plate', ...options, w, h: options.h ?? h },
    text({
      name: textName,
      text: options.text,
      key: options.key,
      style,
      size,
      w: room,
      y: look === 'sign' ? 3 : 0,
      ...pick(options),
    }),
    items,
  );
}
const pick = ({ size, digits }: PlateOptions) => ({ ...(size && { size }), ...(digits && { digits }) });

export interface TimerOptions extends Place {
  w?: number;
  text?: string;
  textName?: string;
}
/** Clock and remaining time. */
export const timer = (options: TimerOptions = {}): NodeDesc => {
  const { w = 160, textName = 'labTime' } = options;
  return stretched(
    'plate/counter-small',
    { name: 'timer', ...options, w, h: 50 },
    icon('clock', { size: 42, x: -w / 2 + 20 }),
    text({ name: textName, text: options.text ?? '00:00', size: 23, style: 'pale', x: 16, w: w - 62 }),
  );
};

export interface AmountOptions extends Place {
  icon: IconName;
  text?: string | number;
  size?: number;
  style?: TextOptions['style'];
  align?: 'left' | 'center' | 'right';
  room?: number;
  names?: { icon?: string; text?: string };
}
/** Icon and number side by side, without a plate. */
export const amount = (options: AmountOptions, ...items: Item[]): NodeDesc => {
  const { size = 30, style = 'ink', room, names = {} } = options;
  return inLine(
    { ...options, gap: 6 },
    icon(options.icon, { name: names.icon, size: size * 1.35 }),
    text({ name: names.text, text: String(options.text ?? 0), size, style }),
    items,
    room !== undefined && part(FitWidth, { room }),
  );
};

export interface BubbleOptions extends Place, Pick<TextOptions, 'text' | 'key' | 'size'> {
  w: number;
  h?: number;
  /** How far the tail stands from the middle. */
  tail?: number;
  textName?: string;
}
/** Speech bubble; the tip of its tail is 23 below its lower edge. */
export const bubble = (options: BubbleOptions): NodeDesc => {
  const { w, h = 66, tail = 0, size = 25, textName } = options;
  return stretched(
    'bubble/body',
    { name: 'bubble', ...options, w, h },
    picture('bubble/tail', { w: 44, h: 38, x: tail, y: -h / 2 - 6 }),
    text({
      name: textName,
      text: options.text,
      key: options.key,
      size,
      style: 'ink',
      w: w - 36,
      h: h - 24,
      wrap: h > 70,
      y: 2,
    }),
  );
};

/** Dark message that explains why something didn't work. */
export const toast = (
  options: Place & { w?: number; textName?: string; text?: string; icon?: IconName } = {},
): NodeDesc => {
  const { w = 460, textName } = options;
  const sign = options.icon;
  return stretched(
    'plate/toast',
    { name: 'toast', ...options, w, h: 66 },
    sign && icon(sign, { size: 44, x: -w / 2 + 42 }),
    text({
      name: textName,
      text: options.text,
      size: 27,
      style: 'plain',
      colour: 0xfff3d6,
      x: sign ? 22 : 0,
      w: w - (sign ? 100 : 50),
    }),
  );
};

/** Shows where to tap; the fingertip is the node's place. */
export const hand = (options: Place = {}): NodeDesc =>
  picture('effect/hand', { name: 'hand', ...options, w: 220, h: 280 });
/** Light behind something precious; let it turn slowly. */
export const rays = ({ size = 360, ...options }: Place & { size?: number } = {}): NodeDesc =>
  picture('effect/rays', { name: 'rays', opacity: 130, ...options, w: size, h: size });
