import { KINDS } from '@content/games/shared/shooters/dragon/boosts';
import type { BondRow, CardRow, DragonGearRow, DragonRound, DragonTables } from '@/games/geardragon/RuvuZerevu_DataMgr';

const BOXES = 24;
/**
 * The first boxes bring gears; from the fifth on every third one is plain, so that there is time to fight. The last reward
 * is a gear again: the third one of the last age, for its bond.
 */
const rewardOf = (i: number): Pick<DragonRound, 'treasureType' | 'buffType'> => {
  if (i >= BOXES - 1 || (i >= 4 && i % 3 === 2)) return { treasureType: '', buffType: 0 };
  const pool = i < 8 ? 1 : i < 16 ? 2 : 3;
  const isGear = i < 4 || i % 3 === 0 || i === BOXES - 2;
  return { treasureType: isGear ? 'box_01' : 'box_02', buffType: pool };
};
const levels = Array.from(
  { length: BOXES + 1 },
  (_, i): DragonRound => ({
    round: i + 1,
    dragonHp: [18, 45, 80][i] ?? Math.round((100 * 1.26 ** i) / 5) * 5,
    dragonEXP: 20 + 4 * i,
    ...rewardOf(i),
  }),
);

const AGE_NAMES = ['石器时代', '古代帝国', '中世纪', '火药时代', '现代', '太空时代'];
const MARKUP = [1, 1.6, 2.5, 3.9, 6, 9.5];
const SPEND = [60, 120, 190, 280, 360, 1e9];

/** Attack, blows and name of each kind. */
const FIGHTERS = [
  [10, 4, '近战兵'],
  [10, 5, '远程兵'],
  [27, 4, '重装兵'],
] as const;

const gear = (TypeId: number, ID: number, Type: number, Name: string, more: Partial<DragonGearRow>): DragonGearRow => ({
  ...{
    TypeId,
    ID,
    Type,
    Name,
    Info: '',
    Price: 0,
    SellPrice: 0,
    OpenLevel: 1,
    offsetAngle: 0,
    GearLevel: 1,
    Energy: '',
  },
  ...more,
});
/** A gear is full after so many turn steps. */
const steps = (count: number) => ({
  EnergyPerStep: Math.round(10000 / count) / 10000,
  Energy: String(Math.round(count)),
});
const strength = (id: number, EffectValue: number) => gear(id, id, 1, '倍率齿轮', { EffectValue, GearLevel: id });
/** Two of them merge into one that does more than both. */
const SOLDIER_STEPS = [3, 1.45, 0.72];
const soldier = (ID: number, [, , name]: (typeof FIGHTERS)[number]) =>
  SOLDIER_STEPS.map((count, i) => {
    const typeOf = (level: number) => (level ? 10 * ID + level : ID);
    const CRB = i < SOLDIER_STEPS.length - 1 ? typeOf(i + 1) : undefined;
    return gear(typeOf(i), ID, 2, name, { GearLevel: i + 1, CRB, ...steps(count) });
  });
const tool = (id: number, Img: string, name: string, count: number, EffectValue = 1) =>
  gear(id, id, 3, name, { Img, EffectValue, ...steps(count) });

/** What a card raises, by its category: picture, words, and its value in each quality. */
const SMALL = [0.15, 0.3, 0.5, 0.8];
const LUCK = [0.1, 0.2, 0.3, 0.45];
const BOOSTS = [
  ['power', '{0}攻击<br/><color=#3f9a1f>+{1}</c>', SMALL],
  ['double', '{0}<br/><color=#3f9a1f>{1}</c>几率成双', LUCK],
  ['crit', '{0}暴击<br/><color=#3f9a1f>+{1}</c>', LUCK],
  ['energy', '{0}齿轮快<br/><color=#3f9a1f>{1}</c>', SMALL],
] as const;
const SPECIAL = [
  ['freeze', '冰冻更久<br/><color=#3f9a1f>+{1}</c>'],
  ['meteor', '陨石更强<br/><color=#3f9a1f>+{1}</c>'],
  ['morale', '狂暴更久<br/><color=#3f9a1f>+{1}</c>'],
  ['exp', '时代更快<br/><color=#3f9a1f>+{1}</c>'],
] as const;
const QUALITIES = ['common', 'rare', 'epic', 'legendary'];

function card(
  category: number,
  quality: number,
  picture: (age: number) => string,
  words: string,
  value: number,
): CardRow {
  const row: CardRow = {
    id: 10000 + 100 * category + quality,
    buffQuality: QUALITIES[quality]!,
    buffParametric: value,
  };
  for (let age = 1; age <= 6; age++) Object.assign(row, { [`icon${age}`]: picture(age), [`buffCopy${age}`]: words });
  return row;
}
const cards = QUALITIES.flatMap((_, quality) => [
  ...[...KINDS, 'all'].flatMap((kind, k) =>
    BOOSTS.map(([boost, words, values], b) => {
      const picture = (age: number) => (kind === 'all' ? `all-${boost}` : `${kind}-${boost}-${age}`);
      // What everybody gets is worth half as much.
      const value = values[quality]! / (kind === 'all' ? 2 : 1);
      return card(4 * k + b, quality, picture, words, Math.round(100 * value) / 100);
    }),
  ),
  ...SPECIAL.map(([name, words], i) => card(16 + i, quality, () => name, words, 2 * SMALL[quality]!)),
]);
const cardsOf = (...qualities: number[]) => cards.filter(({ id }) => qualities.includes(id % 100)).map(({ id }) => id);

const bond = (mateID: number, mateCDtime: number, matePara: number, mateSkillATK: number): BondRow => ({
  ...{ mateID, mateCDtime, matePara, mateSkillATK },
});

/** Two ages share the new gears: so sets of three come together. */
const AGE_ODDS = ['1', '1,1', '0,1,1', '0,0,1,1', '0,0,0,1,1', '0,0,0,0,1,1'];

const tables: Omit<DragonTables, 'basicParaCfg' | 'characterCfg'> = {
  levelCfg: levels,
  AgeLockSpendCfg: [
    { ages: AGE_NAMES.map((name, i) => ({ age: i + 1, spend: SPEND[i]!, name, AttributeMarkup: MARKUP[i]! })) },
  ],
  EnemyCfg: AGE_NAMES.flatMap((_, i) =>
    FIGHTERS.map(([atk, hp, name1], k) => ({ age: i + 1, SoldType: k + 1, atk, hp, name1 })),
  ),
  GearCfg: [
    gear(0, 0, 0, '指针齿轮', {}),
    ...[strength(1, 0.4), strength(2, 0.5), strength(3, 0.6)],
    ...FIGHTERS.flatMap((fighter, k) => soldier(6 + k, fighter)),
    ...[tool(12, 'freeze', '冰冻齿轮', 22), tool(14, 'rage', '狂暴齿轮', 24), tool(15, 'meteor', '陨石齿轮', 30, 1.5)],
  ],
  GearParameterCfg: [
    { id: 18, enumKey: 'dragonSpeed', value: 70 },
    ...AGE_ODDS.map((value, i) => ({ id: 101 + i, enumKey: `EvolvePoolProbability${i + 1}`, value })),
  ],
  GearPool: [
    { id: 1, buffPool: [6, 7, 8, 1] },
    { id: 2, buffPool: [6, 7, 8, 6, 7, 8, 2, 12, 14] },
    { id: 3, buffPool: [6, 7, 8, 6, 7, 8, 3, 12, 14, 15] },
  ],
  buffTypeCfg: cards,
  buffPoolCfg: [
    { id: 1, buffPool: cardsOf(0, 1) },
    { id: 2, buffPool: cardsOf(1, 2) },
    { id: 3, buffPool: cardsOf(1, 2, 3) },
  ],
  mateCfg: [
    bond(1, 50, 5, 0),
    bond(2, 50, 8, 0),
    bond(3, 45, 0, 6),
    bond(4, 50, 4, 2),
    bond(5, 45, 0, 8),
    bond(6, 45, 0, 9),
  ],
};

export default { GameJsonCfg: { basicParaCfg: {}, characterCfg: [], ...tables } };
