import { levelGold } from '@content/main/configs/curves';
import { AGES, LEVELS, LEVELS_PER_AGE } from '@content/main/configs/sideLines';
import type { Tables } from '@/player';

/** A price counts as reachable when this many wins pay it. */
const PATIENCE = 10;
const PER_AGE = ['food', 'base', 'coin', 'diamond'] as const;
const SLOTS = [1, 2, 3] as const;

/** The last level that somebody plays in an age: those who save for the next one stay a while. */
const lastLevel = (age: number) => Math.min(LEVELS, (age + 1) * LEVELS_PER_AGE);

/** Rows of the card world's or the block world's tables that no player ever gets to see or to buy. */
export function* beyondReach(tables: Partial<Tables>): Generator<string> {
  const lines = tables.AgeLockSpendCfg ?? [];
  const highest = Math.max(...lines.map(({ MAXLevel }) => MAXLevel));
  for (const { id } of tables.LevelCfg ?? []) if (id > highest) yield `level ${id} belongs to no time line`;

  for (let age = 1; age <= AGES; age++) {
    const most = PATIENCE * levelGold(lastLevel(age));
    for (const what of PER_AGE) {
      for (const { level, spend = 0 } of tables[`${what}${age}`] ?? [])
        if (spend > most) yield `age ${age}: ${what} ${level + 1} costs more than ${PATIENCE} wins`;
    }
    for (const row of tables.SoldierLevelCfg ?? [])
      for (const slot of SLOTS)
        if (row.Age === age && (row[`Price${slot}`] ?? 0) > most)
          yield `age ${age}: soldier ${slot}, level ${row.Level + 1} costs more than ${PATIENCE} wins`;
    const price = lines[0]?.ages[age - 1]?.spend ?? 0;
    if (age < AGES && price > most) yield `age ${age + 1} costs more than ${PATIENCE} wins`;
  }

  for (const { id, typeNum } of tables.StoryMissionCfg ?? []) {
    const [line, age] = typeNum;
    if (!lines[line - 1]?.ages[age - 1]) yield `mission ${id}: line ${line} has no age ${age}`;
  }
}
