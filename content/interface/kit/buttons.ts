import { type Item, type NodeDesc, node, type PartDesc, part, Sprite } from '@/engine';
import { BaseButton } from '@/framework';
import type { IconName } from '../draw/icons';
import { icon, inLine, kitPicture, type Place, picture, place, type TextOptions, text } from './basics';
import { FitWidth, KeyButton, SecondFace } from './components';
import { redDot } from './marks';

export type ButtonColour = 'green' | 'yellow' | 'blue' | 'purple' | 'grey' | 'red';

/** The ink line lies outside of the sizes that the factories take. */
const INK = 10;
/** The middle of a face lies above that of its block, which includes the lip. */
export const FACE = 4.5;

interface Key {
  path: string;
  disabled: string;
}
const key = ({ path, disabled }: Key, breath = 0, invertTime = 1) =>
  part(KeyButton, {
    transition: 'press',
    invertTime,
    pressed: kitPicture(`${path}-pressed`),
    disabled: kitPicture(disabled),
    breath,
  });
/** The one thing to do next draws the eye. */
const BREATH = 0.03;

/** For a node on a button: while it is shown, the button has this colour, else the other one. */
export function secondFace(colour: ButtonColour, other: ButtonColour, height: number): PartDesc {
  const faces = (of: ButtonColour) => ['', '-pressed'].map((state) => kitPicture(`button/${of}-${height}${state}`));
  return part(SecondFace, { shown: faces(colour), hidden: faces(other) });
}

/** Names of the pieces inside, where code looks them up. */
export interface ButtonNames {
  layout?: string;
  icon?: string;
  text?: string;
}

export interface ButtonOptions extends Place, Pick<TextOptions, 'text' | 'key'> {
  name: string;
  /** green: confirm, pay. yellow: the one thing to do next. blue: neutral. purple: a video. grey: quiet. red: danger */
  colour?: ButtonColour;
  /** Not every height comes in every colour: "pictures/buttons.ts" lists them. */
  height?: 56 | 84 | 104 | 120;
  w: number;
  /** Size of the letters. */
  size?: number;
  icon?: IconName;
  iconSize?: number;
  names?: ButtonNames;
  /** Puts a red dot with this name on the corner. */
  red?: string;
  /** Stands still, though it is yellow. */
  calm?: boolean;
  /** Seconds until it can be tapped again; by default 1. */
  rest?: number;
}

/** The button of every screen. Icon and words stand in a line called "layout"; words alone are the child "text". */
export function button(options: ButtonOptions, ...items: Item[]): NodeDesc {
  const { name, colour = 'green', height = 84, w, size = Math.round(height * 0.42), names = {}, red } = options;
  const { iconSize = Math.round(size * 1.35) } = options;
  const room = w - 34;
  const words = options.text !== undefined || options.key !== undefined;
  const label = (y: number, width?: number) =>
    text({ name: names.text, text: options.text, key: options.key, size, y, w: width });
  const sign = options.icon && icon(options.icon, { name: names.icon, size: iconSize, y: words ? 0 : FACE });
  const line = sign && words && [sign, label(0), part(FitWidth, { room })];
  const path = `button/${colour}-${height}`;
  return node(
    name,
    place(options, w + INK, height + INK),
    part(Sprite, { frame: kitPicture(path), type: 'sliced', sizeMode: 'custom' }),
    key(
      { path, disabled: `button/disabled-${height}` },
      colour === 'yellow' && !options.calm ? BREATH : 0,
      options.rest,
    ),
    line
      ? inLine({ name: names.layout, y: FACE, gap: Math.round(size * 0.22) }, ...line)
      : (sign ?? (words && label(FACE, room))),
    items,
    red !== undefined && redDot({ name: red, x: w / 2 - 8, y: height / 2 - 6 }),
  );
}

export interface PriceOptions extends Omit<ButtonOptions, 'icon' | 'text' | 'key'> {
  price?: string | number;
  currency?: IconName;
}
/** Icon and number: "layout/icon", "layout/text". */
export const priceButton = (
  { price = '0', currency = 'coin', ...options }: PriceOptions,
  ...items: Item[]
): NodeDesc => {
  const size = options.size ?? Math.round((options.height ?? 84) * 0.41);
  return button({ iconSize: Math.round(size * 1.4), ...options, size, icon: currency, text: String(price) }, ...items);
};

export interface IconButtonOptions extends Place {
  name: string;
  icon: IconName;
  /** 78 for arrows and pause, 66 for small helpers. */
  size?: 78 | 66;
  colour?: 'blue' | 'green' | 'grey' | 'yellow' | 'red';
  iconSize?: number;
  iconAngle?: number;
  red?: string;
  /** Seconds until it can be tapped again; by default 1. */
  rest?: number;
}
const TOUCH = 88;
/** Round button with an icon; it answers on 88 x 88, however small it looks. */
export function iconButton(options: IconButtonOptions, ...items: Item[]): NodeDesc {
  const { name, size = 78, colour = 'blue', iconSize = size * 0.56, iconAngle, red, rest } = options;
  const path = `round/${colour}-${size}`;
  return node(
    name,
    place(options, TOUCH, TOUCH),
    key({ path, disabled: `round/disabled-${size}` }, 0, rest),
    picture(path, { name: 'face', w: size + INK, h: size + INK }),
    icon(options.icon, { size: iconSize, y: 3.5, angle: iconAngle }),
    items,
    red !== undefined && redDot({ name: red, x: size * 0.36, y: size * 0.36 }),
  );
}
export const closeButton = (options: Partial<IconButtonOptions> = {}): NodeDesc =>
  iconButton({ name: 'btnClose', icon: 'cross', colour: 'red', size: 66, iconSize: 44, ...options });

/** Arrow to the next or the previous level; child 0 is its look while there is one, child 1 at the end. */
export const stepButton = ({ back = false, ...options }: Place & { name: string; back?: boolean }): NodeDesc => {
  const look = (name: string, path: string, active: boolean) =>
    picture(
      path,
      { name, w: 88, h: 88, active },
      icon('chevron', { size: 44, y: 3.5, angle: back ? 180 : 0, opacity: active ? 255 : 165 }),
    );
  return node(
    options.name,
    place(options, TOUCH, TOUCH),
    look('on', 'round/blue-78', true),
    look('off', 'round/disabled-78', false),
    part(BaseButton, { invertTime: 0.1 }),
  );
};

export interface TileButtonOptions extends Place, Pick<TextOptions, 'text' | 'key'> {
  name: string;
  icon: IconName;
  names?: ButtonNames;
  red?: string;
}
/** Button of the home screen: icon on a tile, its name over the lower edge. */
export const tileButton = (options: TileButtonOptions, ...items: Item[]): NodeDesc =>
  node(
    options.name,
    place(options, 98, 98),
    part(Sprite, { frame: kitPicture('button/tile'), sizeMode: 'custom' }),
    key({ path: 'button/tile', disabled: 'button/tile-disabled' }),
    icon(options.icon, { name: options.names?.icon ?? 'icon', size: 64, y: 8 }),
    text({ name: options.names?.text, text: options.text, key: options.key, size: 23, y: -40, w: 118 }),
    items,
    options.red !== undefined && redDot({ name: options.red, x: 37, y: 37, active: false }),
  );
