import { HEROES } from '@content/games/shared/shooters/heroes';
import { heroImages } from '@content/games/shared/shooters/images';
import type { Picture } from '@tools/build/types';

const pictures = heroImages();

/** The card page knows heroes by their numbers only. */
export default {
  ...pictures,
  ...Object.fromEntries(Object.entries(HEROES).map(([id, { name }]) => [`js_b/${id}`, pictures[`js_b/${name}`]!])),
} satisfies Record<string, Picture>;
