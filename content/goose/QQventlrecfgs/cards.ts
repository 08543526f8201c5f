import { Bonus, type Card, cardTable } from '@content/main/configs/cards';
import { TALK } from './talk';
import { BOSSES, SOLDIERS } from './units';

type Bonuses = Partial<Record<keyof typeof Bonus, number>>;

const card = (name: string, line: string, bonuses: Bonuses): Card => [
  name,
  line,
  Object.entries(bonuses).map(([kind, first]) => [Bonus[kind as keyof typeof Bonus], first]),
];

/** The soldiers of one kind, from the first age to the last. Their cards say what they say. */
const army = (kind: number, bonuses: Bonuses[]) =>
  bonuses.map((one, age) => card(SOLDIERS[3 * age + kind]!, TALK[age]![kind]!, one));

const LEGENDS: [line: string, bonuses: Bonuses][] = [
  ['我们家都这样。', { ResultGold: 0.25 }],
  ['没人敢问里面是什么', { BaseHp: 0.3, Hp: 0.1 }],
  ['从来不眨眼', { CritRate: 0.06, CritDamage: 0.2 }],
  ['它一嘎，天也跟着嘎', { Attack: 0.2, Hp: 0.1 }],
  ['说好只去一分钟的', { Attack: 0.15, ResultGold: 0.08 }],
];

/** Everybody has a card here, also those whom nobody invited. */
export const cardsCfg = cardTable({
  Legendary: LEGENDS.map(([line, bonuses], i) => card(BOSSES[i]!, line, bonuses)),
  Epic: army(2, [
    { Attack: 0.13 },
    { BaseHp: 0.2 },
    { CritDamage: 0.15, Attack: 0.05 },
    { Hp: 0.13 },
    { ResultGold: 0.15 },
    { Attack: 0.08, CritRate: 0.02 },
  ]),
  Rare: army(1, [
    { CritRate: 0.025 },
    { CritDamage: 0.07, Attack: 0.03 },
    { Hp: 0.08 },
    { CritDamage: 0.1 },
    { Attack: 0.08 },
    { Hp: 0.07, ResultGold: 0.02 },
  ]),
  Common: army(0, [
    { BaseHp: 0.05, Hp: 0.02 },
    { Hp: 0.05 },
    { Attack: 0.05 },
    { ResultGold: 0.05 },
    { BaseHp: 0.08 },
    { CritRate: 0.015 },
  ]),
});
