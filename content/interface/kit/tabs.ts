import { type Item, type NodeDesc, node, part } from '@/engine';
import type { IconName } from '../draw/icons';
import { box, icon, type Place, picture, place, stretched, type TextOptions, text } from './basics';
import { KitToggle } from './components';
import { redDot } from './marks';

export interface TabOptions extends Place, Pick<TextOptions, 'text' | 'key'> {
  name: string;
  icon: IconName;
  checked?: boolean;
}
const TAB = { w: 146, h: 130 };
/**
 * A tab of the hub. "Background" and "checkmark" are its two looks, each with "sprIcon" and "red"; "ndLock" lies over a
 * tab that isn't open yet. The dots and the lock are hidden at first.
 */
export const tab = ({ checked = false, ...options }: TabOptions, ...items: Item[]): NodeDesc => {
  const words = { text: options.text, key: options.key };
  return node(
    options.name,
    place(options, TAB.w, TAB.h),
    box(
      'Background',
      {},
      stretched('tabs/cell', { w: 126, h: 110, y: -10 }),
      icon(options.icon, { name: 'sprIcon', size: 66, y: 3 }),
      text({ ...words, size: 20, w: 120, y: -44 }),
      redDot({ x: 36, y: 31, active: false }),
    ),
    stretched(
      'tabs/chosen',
      { name: 'checkmark', w: 166, h: 172, y: 13 },
      picture('tabs/shadow', { w: 76, h: 16, y: -6 }),
      icon(options.icon, { name: 'sprIcon', size: 94, y: 38 }),
      text({ ...words, size: 29, w: 140, y: -43 }),
      redDot({ x: 64, y: 62, active: false }),
    ),
    box(
      'ndLock',
      { active: false },
      stretched('tabs/cell', { w: 126, h: 110, y: -10, opacity: 150 }),
      icon('lock', { size: 44, y: 3 }),
    ),
    part(KitToggle, { isChecked: checked, transition: 'none' }),
    items,
  );
};

/** A tab over the pages of a panel: "light" is its chosen look. */
export const pageTab = (
  options: Place & Pick<TextOptions, 'text' | 'key'> & { name: string; w: number; checked?: boolean },
): NodeDesc => {
  const { name, w, checked = false } = options;
  const words = { text: options.text, key: options.key, w: w - 24 };
  return node(
    name,
    place(options, w, 66),
    stretched('tabs/page', { name: 'Background', w, h: 66 }, text({ ...words, size: 27 })),
    stretched(
      'tabs/page-chosen',
      { name: 'light', w, h: 66, active: checked },
      text({ ...words, size: 29, style: 'ink' }),
    ),
    part(KitToggle, { isChecked: checked, transition: 'none' }),
  );
};
