import { picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { buffSoldier, buffThing, DICE_BUFFS } from './draw/buffs';

/** A card's picture, drawn around the origin. */
export const buffPicture = (art: string): Picture =>
  picture(156, 140, art, { trim: false, page: 'buffs', quality: 78 });

/** "buff/more" and so on, and "buff/soldier1" to "buff/soldier18": the cards of every game take them from its own bundle. */
export const buffPictures = (things = DICE_BUFFS): Record<string, Picture> => ({
  ...Object.fromEntries(things.map((name) => [`buff/${name}`, buffPicture(buffThing(name))])),
  ...Object.fromEntries(
    Array.from({ length: 18 }, (_, i) => [`buff/soldier${i + 1}`, buffPicture(buffSoldier(i + 1))]),
  ),
});
