import { levelCfg as mainLevels } from '@content/main/configs/levels';
import type { LevelRow } from '@/player/tables/rows';
import { MAX_LEVEL } from './ages';

/** Geese strike sooner or later than people, so some of the seven kinds of battle would be much harder than others. */
const FORCE = [0.88, 0.76, 0.92, 0.9, 0.9, 0.83, 0.88];
const LEARNT = 10;

const force = (level: number): number => {
  if (level >= LEARNT) return FORCE[(level - 1) % FORCE.length]!;
  return level < 3 ? 1 : 0.88;
};

export const levelCfg = mainLevels.slice(0, MAX_LEVEL).map((row): LevelRow => {
  const forced = (value: number) => Number((value * force(row.id)).toFixed(4));
  const AttributeMarkup = row.AttributeMarkup.map(([first, last]) => [forced(first), forced(last)] as const);
  return { ...row, AttributeMarkup };
});
