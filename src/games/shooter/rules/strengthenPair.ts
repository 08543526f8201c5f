import { engine } from '@/engine';
import { type Mate, numbersOf } from './Mates';

/** A team's skill leaves its pair stronger for the rest of the run. */
export function strengthenPair({ id, pair, row, battle }: Mate): void {
  const values = numbersOf(row.matePara);
  const power = Math.floor(battle.getMaxDamage(pair) * values[0]!);
  for (const hero of battle.heroes.filter((one) => pair.includes(one.id))) {
    if (id === 1) hero.addAttackSpeed(1, values[0]!);
    if (id === 2) hero.addAttackPower(1, power);
    if (id !== 3) continue;
    const gift = values[Math.floor(engine.random() * 2)]!;
    if (gift < 1) hero.addCritChance(3, gift);
    else hero.addBulletCount(1, gift);
  }
}
