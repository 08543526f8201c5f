import { BlockInput, type Item, type NodeDesc, node, part } from '@/engine';
import { box, type Place, picture, stretched, type TextOptions, text } from './basics';
import { closeButton } from './buttons';
import { Hop } from './components';

export interface RibbonOptions extends Place, Pick<TextOptions, 'text' | 'key' | 'size'> {
  /** Without the tails. */
  w: number;
  height?: 74 | 112;
  colour?: 'blue' | 'red';
  textName?: string;
}
const STITCH = 19;
/** Title over the upper edge of a panel; 74 is blue only. */
export function ribbon(options: RibbonOptions, ...items: Item[]): NodeDesc {
  const { w, height = 74, colour = 'blue', textName, size = height > 100 ? 72 : 42 } = options;
  const tail = height > 100 ? 58 : 44;
  const stitches = Math.floor((w - 40) / STITCH) * STITCH;
  return stretched(
    `ribbon/${colour}-${height}`,
    { name: 'ribbon', ...options, w: w + 2 * tail + 10, h: height + 34 },
    picture('ribbon/stitch', { w: stitches, h: 4, y: -height / 2 + 16, type: 'tiled' }),
    text({ name: textName, text: options.text, key: options.key, size, w: w - 50, y: 3 }),
    part(Hop),
    items,
  );
}

export interface PanelOptions extends Place {
  w: number;
  h: number;
  /** Title on a ribbon, in the player's language. */
  title?: string;
  /** Name of the title's label. */
  titleName?: string;
  ribbon?: Partial<RibbonOptions>;
  /** Studs in the corners; for panels that hold little. */
  bolts?: boolean;
}
/** Wooden frame around parchment, title ribbon over the upper edge. */
export function panel(options: PanelOptions, ...items: Item[]): NodeDesc {
  const { w, h, title, titleName, bolts = true } = options;
  const ribbonWidth = Math.min(w - 170, 360);
  return stretched(
    bolts ? 'panel/frame' : 'panel/plain',
    { name: 'panel', ...options, w: w + 12, h: h + 12 },
    (title !== undefined || titleName !== undefined) &&
      ribbon({ w: ribbonWidth, y: h / 2 - 2, key: title, textName: titleName, ...options.ribbon }),
    items,
  );
}

type Sized = Place & { w: number; h: number };
/** A sunk field on parchment. */
export const well = (options: Sized, ...items: Item[]): NodeDesc =>
  stretched('panel/well', { name: 'well', ...options }, ...items);
/** A list row or an offer: a sheet with a lip. */
export const row = (options: Sized & { colour?: 'cream' | 'sand' | 'gold' | 'green' }, ...items: Item[]): NodeDesc => {
  const { colour = 'cream', w, h } = options;
  return stretched(`row/${colour}`, { name: 'row', ...options, w: w + 9, h: h + 9 }, ...items);
};
/** A white field with an ink line. */
export const paper = (options: Sized, ...items: Item[]): NodeDesc =>
  stretched('panel/paper', { name: 'paper', ...options }, ...items);
/** Blueprint ground under gears. */
export const blueprint = (options: Sized, ...items: Item[]): NodeDesc =>
  stretched('panel/blueprint', { name: 'blueprint', ...options }, ...items);
/** Wooden foot of a sheet that rises from the lower edge; its top edge is the node's. */
export const foot = (options: Sized, ...items: Item[]): NodeDesc =>
  stretched('panel/foot', { name: 'foot', ...options }, ...items);

export interface BackdropOptions {
  name?: string;
  /** 0 to 255. */
  darkness?: number;
}
/** Higher than any window. */
const ENDLESS = 3000;
/** Darkens everything below and keeps touches from it. */
export const backdrop = ({ name = 'bg', darkness = 153 }: BackdropOptions = {}): NodeDesc =>
  picture(
    'bar/white',
    { name, w: 750, h: ENDLESS, tint: 0x1d1208, opacity: darkness, type: 'simple' },
    part(BlockInput),
  );

export interface PopupOptions extends Omit<PanelOptions, 'name' | 'x'> {
  /** Name of the close button; `false` for none. */
  close?: string | false;
  darkness?: number;
}
/**
 * A screen that pops up: exactly the children "bg" and "root". The panel lies in "root", whose other children follow it,
 * so that code finds them as "root/btnGet". `screen` is the part with the screen's class.
 */
export function popup(name: string, options: PopupOptions, screen: Item, ...items: Item[]): NodeDesc {
  const { close = 'btnClose', darkness, y = 0, w, h } = options;
  return node(
    name,
    { w: 750, h: 1334 },
    screen,
    backdrop({ darkness }),
    box(
      'root',
      {},
      panel({ ...options, y }),
      items,
      close !== false && closeButton({ name: close, x: w / 2 - 12, y: y + h / 2 - 18 }),
    ),
  );
}
