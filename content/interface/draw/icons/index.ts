import { group } from '../svg';
import { battle } from './battle';
import { games } from './games';
import { goods } from './goods';
import { places } from './places';
import { signs } from './signs';

/** Every icon, drawn in a 100 x 100 box around the origin. */
export const ICONS = { ...goods, ...battle, ...signs, ...places, ...games };
export type IconName = keyof typeof ICONS;

export const icon = (name: IconName, x = 0, y = 0, size = 100, turn = 0) =>
  group(x, y, ICONS[name](), size / 100, turn);
