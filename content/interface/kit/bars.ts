import { type Item, type NodeDesc, node, part, Sprite } from '@/engine';
import type { IconName } from '../draw/icons';
import { icon, kitPicture, type Place, picture, stretched, text } from './basics';
import { Bar, KeyButton } from './components';

export interface BarOptions extends Place {
  w: number;
  /** 34: loading. 24: rows, bases. 16: small tasks. 11: units. */
  height?: 34 | 24 | 16 | 11;
  /** green: task. yellow: experience. blue: own side. red: enemy. 16 has no red, 11 only blue and red. */
  colour?: 'green' | 'yellow' | 'blue' | 'red';
  progress?: number;
  /** Puts a white rest under the strip: the child "ghost", whose `fillRange` code lowers a little later. */
  ghost?: boolean;
  /** Name of a label in the middle. */
  label?: string;
  text?: string;
}
const RIM = { 34: 10, 24: 9, 16: 7, 11: 6 };
/** The strip has square corners: so much smaller, they hide behind the rim. */
const CORNERS = { 34: 3, 24: 1, 16: 0, 11: 0 };
/** Of the smallest letters. */
const READABLE = 20;

/**
 * A bar whose strip is the filled sprite "bar": set its `fillRange`, or `progress` of the `ProgressBar` on the node.
 */
export function bar(options: BarOptions, ...items: Item[]): NodeDesc {
  const { w, height = 24, colour = 'green', progress = 1, ghost, label } = options;
  const size = { w: w + RIM[height], h: height + RIM[height] };
  const strip = (name: string, path: string) =>
    node(
      name,
      { w: w - CORNERS[height], h: height - CORNERS[height] },
      part(Sprite, { frame: kitPicture(path), type: 'filled', fillRange: progress, sizeMode: 'custom' }),
    );
  return stretched(
    `bar/track-${height}`,
    { name: 'bar', ...options, ...size },
    part(Bar, { progress }),
    ghost && strip('ghost', 'bar/white'),
    strip('bar', `bar/${colour}-${height}`),
    stretched(`bar/rim-${height}`, { name: 'rim', ...size }),
    (label !== undefined || options.text !== undefined) &&
      text({ name: label, text: options.text, size: Math.max(READABLE, Math.round(height * 0.76)), w: w - 10 }),
    items,
  );
}

export interface CounterOptions extends Place {
  name: string;
  icon: IconName;
  /** From the plate's left end to its right end; the icon reaches out by 25. */
  w: number;
  text?: string;
  /** Name of a green plus button on the right. */
  plus?: string;
  /** The lower one of the battle's info bar. */
  small?: boolean;
  names?: { icon?: string; text?: string };
}
/** Amount of a currency on a dark plate. */
export function counter(options: CounterOptions, ...items: Item[]): NodeDesc {
  const { name, w, plus, small = false, names = {} } = options;
  const h = small ? 40 : 50;
  const iconSize = small ? 54 : 62;
  const left = iconSize * 0.5;
  const right = plus === undefined ? 10 : h * 0.9;
  return stretched(
    small ? 'plate/counter-small' : 'plate/counter',
    { ...options, name, w: w + 10, h: h + 10 },
    text({
      name: names.text,
      text: options.text ?? '0',
      size: small ? 26 : 27,
      x: (left - right) / 2 + 2,
      w: w - left - right - 6,
      digits: true,
    }),
    plus !== undefined &&
      node(
        plus,
        { x: w / 2 - h * 0.42, w: 88, h: 88 },
        part(KeyButton, { transition: 'scale' }),
        picture('button/plus', { name: 'face', w: small ? 44 : 52, h: small ? 44 : 52 }),
      ),
    icon(options.icon, { name: names.icon, size: iconSize, x: -w / 2 + 6 }),
    items,
  );
}
