import type { IconName } from './draw/icons';

/** An icon's picture is a little larger than its 100 x 100 box, so that outlines have room. */
export const ICON_BOX = 1.08;
export const ICON_SIZE = 64;
export const LARGE_ICON_SIZE = 96;
/** These also stand large: on tabs, home buttons, rewards. */
export const LARGE_ICONS: ReadonlySet<IconName> = new Set<IconName>([
  ...(['coin', 'gem', 'meat', 'chest', 'gift', 'coinChest', 'gemChest', 'star', 'potion', 'potionRed'] as const),
  ...(['potionGold', 'helmet', 'cave', 'home', 'cards', 'globe', 'video'] as const),
]);

/** Path of the picture that looks best at this size. */
export const iconPath = (name: IconName, size = ICON_SIZE): string =>
  `icon/${name}${size > 76 && LARGE_ICONS.has(name) ? '-large' : ''}`;
