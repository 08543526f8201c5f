import { soldier, soldierLook } from '@content/figures/Figure';
import type { Team } from '@content/figures/look';
import type { Picture } from '@tools/build/types';
import { cardPicture } from '../art/cardPicture';
import { COMMON } from '../art/common';
import { EPIC } from '../art/epic';
import { LEGENDARY } from '../art/legendary';
import { RARE } from '../art/rare';
import { BOOT, skills } from '../art/skills';

/** In the order of the tables. */
const named = (name: string, drawings: readonly string[]) =>
  drawings.map((drawing, i): [string, Picture] => [`${name}${i + 1}`, cardPicture(drawing)]);
const cards = [...LEGENDARY, ...EPIC, ...RARE, ...COMMON].map((draw) => draw());
const army = { fighter: (team: Team) => soldier(1, 1, team), skin: soldierLook(1).skin, foot: BOOT };

export default Object.fromEntries([...named('card', cards), ...named('skill', skills(army))]);
