import {
  color,
  type Item,
  Label,
  Layout,
  type NodeDesc,
  type NodeProps,
  node,
  part,
  pic,
  Sprite,
  type SpriteFrame,
} from '@/engine';
import { TranstaLabel } from '@/framework';
import { C } from '../draw/colours';
import type { IconName } from '../draw/icons';
import { ICON_BOX, iconPath } from '../iconSizes';

/** What every factory takes: the node's name and place. `x` and `y` are its middle (texts: see `align`), y up. */
export interface Place {
  name?: string;
  x?: number;
  y?: number;
  z?: number;
  active?: boolean;
  scale?: number;
  angle?: number;
  opacity?: number;
}

/** The node properties that stand in the options. */
export const place = ({ x, y, z, active, scale, angle, opacity }: Place, w = 0, h = 0): NodeProps => ({
  ...{ x, y, z, active, scale, angle, opacity },
  w,
  h,
});

/** A picture of the bundle "interface", for fields that hold one. */
export const kitPicture = (path: string): SpriteFrame => pic('interface', path);

/** An empty node that holds others. */
export const box = (name: string, options: Place & { w?: number; h?: number } = {}, ...items: Item[]): NodeDesc =>
  node(name, place(options, options.w, options.h), ...items);

export interface PictureOptions extends Place {
  w: number;
  h: number;
  tint?: number;
  type?: Sprite['type'];
}
/** A picture of the kit in the given size. */
export const picture = (path: string, options: PictureOptions, ...items: Item[]): NodeDesc =>
  node(
    options.name ?? path.slice(path.lastIndexOf('/') + 1),
    { ...place(options, options.w, options.h), tint: options.tint },
    part(Sprite, { frame: kitPicture(path), type: options.type ?? 'simple', sizeMode: 'custom' }),
    ...items,
  );
/** A picture whose middle stretches. */
export const stretched = (path: string, options: Omit<PictureOptions, 'type'>, ...items: Item[]): NodeDesc =>
  picture(path, { ...options, type: 'sliced' }, ...items);

export const icon = (name: IconName, options: Place & { size?: number } = {}, ...items: Item[]): NodeDesc => {
  const { size = 64, name: nodeName = 'icon' } = options;
  return picture(
    iconPath(name, size),
    { ...options, name: nodeName, w: size * ICON_BOX, h: size * ICON_BOX },
    ...items,
  );
};

const INK = color(C.ink);
/** `light`: white on colours and pictures. `ink`, `soft`, `gain`: on parchment. `plain`, `pale`: on dark plates. */
const TEXT_STYLES = {
  light: { color: 0xffffff, outline: INK, shadow: true },
  ink: { color: INK },
  soft: { color: color(C.inkSoft) },
  gain: { color: color(C.greenDark) },
  plain: { color: 0xffffff },
  pale: { color: color('#ffe98a') },
} as const;
export type TextStyle = keyof typeof TEXT_STYLES;

export interface TextOptions extends Place {
  /** Shown as it is: numbers, names, what code fills in. */
  text?: string;
  /** Source text that is shown in the player's language. */
  key?: string;
  size?: number;
  style?: TextStyle;
  colour?: number;
  /** Room for the text; longer texts shrink. Without it the node is as wide as its text. */
  w?: number;
  /** Break lines at `w` instead; with `h` only as many as fit. */
  wrap?: boolean;
  h?: number;
  /** `x` is the left edge, the middle or the right edge. */
  align?: 'left' | 'center' | 'right';
  /** For numbers that change all the time. */
  digits?: boolean;
}
const ANCHOR = { left: 0, center: 0.5, right: 1 };

export function text(options: TextOptions, ...items: Item[]): NodeDesc {
  const { key, size = 28, style = 'light', colour, w = 0, wrap = false, h, align = 'center', digits = false } = options;
  const overflow = wrap ? (h ? 'clamp' : 'wrap') : w ? 'shrink' : 'none';
  const height = h ?? (overflow === 'shrink' ? Math.round(size * 1.2) : 0);
  const look = { ...TEXT_STYLES[style], ...(colour === undefined ? {} : { color: colour }) };
  return node(
    options.name ?? 'text',
    { ...place(options, w, height), ax: ANCHOR[align] },
    part(Label, { ...look, text: key ?? options.text ?? '', size, align, overflow, digits }),
    key !== undefined && part(TranstaLabel),
    ...items,
  );
}

export interface LineOptions extends Place {
  gap?: number;
  /** Where the pieces begin, seen from `x`. */
  align?: 'left' | 'center' | 'right';
}
/** Pieces side by side that close up when one hides or grows: icon and number, for example. */
export const inLine = (options: LineOptions, ...items: Item[]): NodeDesc =>
  node(
    options.name ?? 'layout',
    { ...place(options, 0, 40), ax: ANCHOR[options.align ?? 'center'] },
    part(Layout, { type: 'horizontal', spacingX: options.gap ?? 8, resize: 'container' }),
    ...items,
  );
