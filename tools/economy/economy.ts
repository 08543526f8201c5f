import { ageLockSpendCfg, MAX_LEVELS } from '@content/main/configs/ages';
import { AGES } from '@content/main/configs/assets';
import {
  baseLevels,
  basePrice,
  gold,
  levelGold,
  levelStrength,
  raised,
  soldierLevels,
  soldierPrice,
  strength,
  unlockPrice,
} from '@content/main/configs/curves';
import { gearCfg, gearLevelCfg } from '@content/main/configs/gears';
import { LEVELS, levelCfg } from '@content/main/configs/levels';
import { storyMissionCfg } from '@content/main/configs/story';
import { Gear } from '@/player/config/rowIds';

/** Half of the gold goes into soldiers and the base, the other half is saved for the next age. */
const SAVED = 0.5;
/** A price counts as reachable when this many wins pay it. */
const PATIENCE = 10;
/** Soldiers have to be so many times as strong as a level's enemies, who are many and come with the next waves. */
const NEEDED = 3.5;

const lines = ageLockSpendCfg(MAX_LEVELS);

/** What a level pays when it is won again: everything but its reward. */
export const replayGold = (level: number) => Math.round(levelGold(level) * (gold.fromKills + gold.fromBase));

/** The level whose win brings each age of a line within reach, from the second age on; none where gold is too short. */
export function ageLevels(line = 1): (number | undefined)[] {
  const { ages, MAXLevel } = lines[line - 1]!;
  let purse = 0;
  let level = 0;
  return ages.slice(0, -1).map(({ spend }) => {
    while (purse < spend && level < MAXLevel) purse += levelGold(++level) * SAVED;
    if (purse < spend) return undefined;
    purse -= spend;
    return level;
  });
}

/** The cheapest thing that an age sells to somebody who has bought nothing in it. */
export const cheapest = (age: number) => Math.min(soldierPrice(age, 1, 1), basePrice(age, 1), unlockPrice(age, 2));

/** The last level of a line that soldiers of an age can win when all of their levels are bought. */
function lastWin(age: number, maxLevel: number): number {
  const best = strength.perAge ** (age - 1) * raised(age, soldierLevels(age));
  let level = maxLevel;
  while (level > 1 && levelStrength(level) * NEEDED > best) level--;
  return level;
}

/** Rows that no player ever gets to see or to buy. */
export function* unreachable(): Generator<string> {
  const highest = Math.max(...lines.map(({ MAXLevel }) => MAXLevel));
  if (highest < LEVELS) yield `LevelCfg: levels ${highest + 1} to ${LEVELS} belong to no time line`;

  for (const { line, MAXLevel, ages } of lines) {
    const last = lastWin(ages.length, MAXLevel);
    if (last < MAXLevel) yield `line ${line}: levels ${last + 1} to ${MAXLevel} are too hard for its last age`;
    const age = ageLevels(line).findIndex((level) => !level || level > last) + 2;
    if (age > 1) yield `line ${line}: ages from ${age} on cost more than its levels pay`;
  }

  for (let age = 1; age <= AGES; age++) {
    const most = PATIENCE * replayGold(lastWin(age, highest));
    for (const slot of [1, 2, 3])
      yield* tooDear(`age ${age}, soldier ${slot}`, soldierLevels(age), most, (level) =>
        soldierPrice(age, slot, level),
      );
    yield* tooDear(`age ${age}, base`, baseLevels(age), most, (level) => basePrice(age, level));
  }

  const placed = levelCfg.flatMap(({ GearPos, PayGears, ShopGears }) =>
    [...GearPos!, ...PayGears, ...ShopGears].flat(),
  );
  const offered = gearLevelCfg.flatMap(({ Gears }) => Gears.map(([id]) => id));
  const seen = new Set<number>([...placed, ...offered, Gear.Melee, Gear.Ranged, Gear.Heavy]);
  for (const { ID, CRB } of gearCfg) if (CRB && seen.has(ID)) seen.add(CRB);
  for (const { ID, Name } of gearCfg) if (!seen.has(ID)) yield `gear ${ID} (${Name}): no shop, level or merge gives it`;

  for (const { id, typeNum } of storyMissionCfg) {
    const [line, age] = typeNum as [number, number];
    if (!lines[line - 1]?.ages[age - 1]) yield `mission ${id}: line ${line} has no age ${age}`;
  }
}

function* tooDear(who: string, levels: number, most: number, price: (level: number) => number): Generator<string> {
  const first = Array.from({ length: levels - 1 }, (_, i) => i + 1).find((level) => price(level) > most);
  if (first) yield `${who}: levels ${first + 1} to ${levels} cost more than ${PATIENCE} wins`;
}
