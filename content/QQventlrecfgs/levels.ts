import { levelCfg as mainLevels } from '../configs/levels';
import { MAX_LEVEL } from './ages';

/** Geese strike sooner or later than people, so some of the seven kinds of battle would be much harder than others. */
const FORCE = [0.97, 1.03, 1.05, 0.97, 1.03, 0.94, 0.96];
const LEARNT = 10;

const force = (level: number): number => {
  if (level >= LEARNT) return FORCE[(level - 1) % FORCE.length]!;
  return level === 3 ? 0.95 : 1;
};

export const levelCfg = mainLevels.slice(0, MAX_LEVEL).map((row) => {
  const forced = (value: number) => Number((value * force(row.id)).toFixed(4));
  const AttributeMarkup = row.AttributeMarkup.map(([first, last]) => [forced(first), forced(last)] as const);
  return { ...row, AttributeMarkup };
});
