import { type Item, Mask, type NodeDesc, node, part } from '@/engine';
import { bar } from './bars';
import { box, type Place, picture, place, stretched, type TextOptions, text } from './basics';
import { KitEditBox, KitList, KitScroll, KitSlider, KitToggle } from './components';

export interface SliderOptions extends Place {
  name: string;
  w: number;
  progress?: number;
}
/** Raises 'slide' on its node; children "track" and "handle". */
export const slider = ({ progress = 1, ...options }: SliderOptions, ...items: Item[]): NodeDesc =>
  node(
    options.name,
    place(options, options.w, 64),
    bar({ name: 'track', w: options.w, colour: 'yellow', progress }),
    picture('slider/handle', { name: 'handle', w: 56, h: 64 }),
    part(KitSlider, { progress }),
    items,
  );

export interface ToggleOptions extends Place {
  name: string;
  checked?: boolean;
}
/** On and off; raises 'toggle' on its node. */
export const toggle = ({ checked = false, ...options }: ToggleOptions): NodeDesc =>
  node(
    options.name,
    place(options, 124, 88),
    picture('toggle/off', { name: 'Background', w: 124, h: 70 }),
    picture('toggle/on', { name: 'checkmark', w: 124, h: 70 }),
    part(KitToggle, { isChecked: checked, transition: 'none' }),
  );

export interface EditBoxOptions extends Place {
  name: string;
  w: number;
  h?: number;
  /** In the player's language. */
  placeholder?: string;
  size?: number;
  maxLength?: number;
  inputMode?: KitEditBox['inputMode'];
}
/** A white field to write in; raises 'editing-return' and others on its node. */
export function editBox(options: EditBoxOptions): NodeDesc {
  const { name, w, h = 72, placeholder = '', size = 28, maxLength = 0, inputMode = 'text' } = options;
  const line: TextOptions = { size, align: 'left', x: -w / 2 + 22, w: w - 44 };
  return stretched(
    'panel/paper',
    { ...options, name, w, h },
    text({ ...line, name: 'text', style: 'ink' }),
    text({ ...line, name: 'placeholder', style: 'soft', text: placeholder, opacity: 160 }),
    part(KitEditBox, { placeholder, maxLength, inputMode }),
  );
}

export interface ListOptions extends Place {
  name: string;
  w: number;
  h: number;
  columns?: number;
  gap?: number;
  gapX?: number;
  /** Free space before the first and after the last item. */
  pad?: number;
  /** 1 left to right, 2 right to left, 3 downwards (default), 4 upwards. */
  direction?: 1 | 2 | 3 | 4;
}
/**
 * A list that scrolls and makes only the items in sight. `item` is the template; code sets `renderItem` and `numItems` of
 * the `VirtualList` on the node.
 */
export function listView(options: ListOptions, item: NodeDesc): NodeDesc {
  const { name, w, h, columns = 1, gap = 12, gapX = gap, pad = 8, direction = 3 } = options;
  const ends = direction > 2 ? { padTop: pad, padBottom: pad } : { padLeft: pad, padRight: pad };
  return node(
    name,
    place(options, w, h),
    part(Mask),
    box('content', { w, h }, item),
    part(KitList, { columns, gapX, gapY: gap, ...ends, alignCalcType: direction }),
  );
}

export interface ScrollOptions extends Place {
  name: string;
  w: number;
  h: number;
  /** Height of the content; it begins at the upper edge, and its children's y counts down from there. */
  length: number;
}
/** Moves a few things behind a window; for many equal ones take `listView`. */
export const scrollView = (options: ScrollOptions, ...items: Item[]): NodeDesc => {
  const { name, w, h, length } = options;
  return node(
    name,
    place(options, w, h),
    part(Mask),
    node('content', { w, h: length, ay: 1, y: h / 2 }, items),
    part(KitScroll, { horizontal: false, vertical: true }),
  );
};
