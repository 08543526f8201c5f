import type { Picture } from '@tools/build/types';
import { ICONS, type IconName } from '../draw/icons';
import { group, picture } from '../draw/svg';
import { ICON_BOX, ICON_SIZE, iconPath, LARGE_ICON_SIZE, LARGE_ICONS } from '../iconSizes';
import { onPages } from '../pages';

/** Other pictures are drawn with these; no screen shows them in this size. */
const NOT_SHOWN = new Set<IconName>([
  ...(['cart', 'crown', 'dice', 'fast', 'flag', 'gems', 'mergeUp', 'meteor', 'plus', 'potionGold'] as const),
  ...(['potionRed', 'push', 'rage', 'snow', 'swords', 'wave'] as const),
]);

const pictures: Record<string, Picture> = {};
const draw = (name: IconName, size: number) => {
  const side = Math.round(size * ICON_BOX);
  pictures[iconPath(name, size)] = picture(side, side, group(0, 0, ICONS[name](), size / 100));
};
for (const name of Object.keys(ICONS) as IconName[]) if (!NOT_SHOWN.has(name)) draw(name, ICON_SIZE);
for (const name of LARGE_ICONS) draw(name, LARGE_ICON_SIZE);

export default onPages(pictures);
