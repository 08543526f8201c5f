import { ageOf, CYCLES, slotOf, soldierArt, soldierName } from '@content/main/configs/assets';
import { RANKS, SOLDIERS } from '@content/main/configs/soldiers';
import { recruitPrice, soldier, soldierAttack, soldierHp } from './curves';
import { enemyArt, enemyRows, OWN_SOLDIERS } from './levels';

const own = SOLDIERS.slice(0, OWN_SOLDIERS).map((name, i) => {
  const id = i + 1;
  const [age, type] = [ageOf(id), slotOf(id)];
  return {
    id,
    age,
    SoldType: type,
    ATKType: type === 2 ? 2 : 1,
    ...Object.fromEntries(RANKS.map((rank, cycle) => [`name${cycle + 1}`, rank + name])),
    spend: recruitPrice(age, type),
    hp: soldierHp(age, type),
    atk: soldierAttack(age, type),
    needFood: soldier.food[type - 1],
    icon: soldierName(id),
    QualityBack: type,
    void1: soldierName(id),
  };
});

/** The player's soldiers, and behind them the enemies of every level. */
export const soldierCfg = [
  ...own,
  ...enemyRows.map((row) => ({ ...row, void1: soldierName(3 * (row.age - 1) + row.SoldType) })),
];

export const soldierResTime = Object.fromEntries(
  Array.from({ length: CYCLES }, (_, i) => [
    i + 1,
    { id: i + 1, SoldierResCfg: [...own.map(({ id }) => soldierArt(id, i + 1)), ...enemyArt(i + 1)] },
  ]),
);
