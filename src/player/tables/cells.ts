import { GameConfig } from '../config/Config';
import { EvoluParameter } from '../config/EvoluEnum';
import type { BattleRow, CardRow, ParamRow, SoldierUpgradeRow, Wave } from './rows';
import { remember } from './search';

const numbers = (text: string): number[] => text.split(GameConfig.splitNum).map(Number);

/** The text of a parameter as a list. */
export const numbersOf = remember((row: ParamRow): readonly number[] => numbers(row.value));

/** The waves of a battle. A time of 0 is one; only a missing time is none. */
export const wavesOf = remember((row: BattleRow): readonly Wave[] => {
  const waves: Wave[] = [];
  for (let wave = 1; wave <= EvoluParameter.WaveMax; wave++) {
    const time = row[`time${wave}`];
    if (time === undefined || time === null) continue;
    const groups = (row[`battle${wave}`] ?? '').split(GameConfig.splitCount).filter(Boolean);
    waves.push({ wave, time: Number(time), units: groups.map((group) => numbers(group) as [number, number]) });
  }
  return waves;
});

interface CardBonuses {
  kinds: readonly number[];
  /** By card level, then in the order of the kinds. */
  values: readonly (readonly number[])[];
}

const bonusesOf = remember((card: CardRow): CardBonuses => {
  const values: number[][] = [[]];
  for (let level = 1; card[`level${level}`] !== undefined; level++) values.push(numbers(String(card[`level${level}`])));
  return { kinds: numbers(String(card.influence)), values };
});

/** What a card of this level adds to a bonus; a level beyond the table counts as the last. */
export function cardBonus(card: CardRow, level: number, kind: number): number {
  const { kinds, values } = bonusesOf(card);
  const row = values[Math.min(level, values.length - 1)];
  let sum = 0;
  for (let i = 0; i < kinds.length; i++) if (kinds[i] === kind) sum += row[i] || 0;
  return sum;
}

/** A soldier's upgrades by attribute type. */
export const upgradesOf = remember((rows: readonly SoldierUpgradeRow[]) => {
  const byType: SoldierUpgradeRow[][] = [];
  for (const row of rows) {
    byType[row.type] ??= [];
    byType[row.type].push(row);
  }
  return byType as readonly (readonly SoldierUpgradeRow[] | undefined)[];
});
