/** How figures and pictures are called. The tables take every name from here. */

import type { SoldierArtRow } from '@/player/tables/rows';

export const SOLDIER_TYPES = 3;
export const AGES = 12;
/** Art cycles; a time line shows the figures of cycle 1 + (line - 1) % 4. */
export const CYCLES = 4;
/** Time lines with more than six ages all fall into cycle 1, so the others draw the first six ages only. */
const AGES_OF_OTHER_CYCLES = 6;

export const soldierId = (age: number, slot: number) => (age - 1) * SOLDIER_TYPES + slot;
export const ageOf = (soldier: number) => Math.ceil(soldier / SOLDIER_TYPES);
export const slotOf = (soldier: number) => ((soldier - 1) % SOLDIER_TYPES) + 1;

export const soldierName = (id: number) => `role${id}`;
export const bossName = (id: number) => `boss${id}`;
export const baseName = (age: number) => `base${age}`;
export const landscapeName = (age: number) => `BG${age}`;

/** Where the art of a soldier lies in an art cycle. */
export function soldierArt(id: number, cycle: number): SoldierArtRow {
  const folder = `TimeLine${ageOf(id) > AGES_OF_OTHER_CYCLES ? 1 : cycle}`;
  const name = soldierName(id);
  const skeletons = id <= 18 ? 'TroopAni' : 'TroopAni1';
  return {
    id,
    bundle: 'Troop',
    path: 'soldier',
    preform: name,
    iconInfo: ['icon', `${folder}/`],
    iconName: name,
    gearIconInfo: ['icon', `${folder}/`],
    gearIconName: name,
    spineRes: [skeletons, `${folder}/${name}/${name}`],
  };
}
