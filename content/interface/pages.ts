import type { Picture } from '@tools/build/types';
import type { IconName } from './draw/icons';

/** Small families, of which the home screen or a battle shows most. */
const FAMILIES = ['badge', 'bar', 'bubble', 'frame', 'panel', 'plate', 'rope', 'round', 'row', 'tabs'];
const SINGLE = [
  'button/plus',
  'card/common',
  'card/empty',
  'card/locked',
  'effect/hand',
  'effect/shadow',
  'ribbon/blue-74',
  'ribbon/stitch',
];
const BUTTONS = [
  'tile',
  'blue-56',
  'blue-84',
  'blue-104',
  'purple-56',
  'purple-84',
  'purple-104',
  'green-104',
  'yellow-104',
  'yellow-120',
  'disabled-56',
  'disabled-104',
  'disabled-120',
];
const ICONS: IconName[] = [
  ...([
    'arrow',
    'bin',
    'book',
    'calendar',
    'cards',
    'cave',
    'chest',
    'chevron',
    'clock',
    'cog',
    'coin',
    'gem',
    'gift',
  ] as const),
  ...([
    'globe',
    'heart',
    'helmet',
    'home',
    'hourglass',
    'info',
    'lock',
    'meat',
    'pad',
    'pause',
    'phone',
    'potion',
    'refresh',
  ] as const),
  ...(['report', 'scroll', 'skull', 'star', 'store', 'sword', 'ticket', 'up', 'video', 'wheel'] as const),
];
/** These also stand large there. */
const LARGE: IconName[] = ['cards', 'cave', 'globe', 'helmet', 'home', 'star'];

const home = new Set([
  ...SINGLE,
  ...BUTTONS.flatMap((name) => ['', '-pressed', '-disabled'].map((state) => `button/${name}${state}`)),
  ...ICONS.map((name) => `icon/${name}`),
  ...LARGE.map((name) => `icon/${name}-large`),
]);

/** What the home screen and a battle show stands together, so that the start needs no page of the other screens. */
export function onPages(pictures: Record<string, Picture>): Record<string, Picture> {
  for (const [path, picture] of Object.entries(pictures)) {
    const isAtHome = home.has(path) || FAMILIES.includes(path.split('/')[0]!);
    if (isAtHome && !picture.alone) picture.page ??= 'home';
  }
  return pictures;
}
