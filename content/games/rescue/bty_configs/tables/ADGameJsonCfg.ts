import { buffTypes, characters, parameters, teams } from '@content/games/shared/shooters/tables';
import type { CarRow, EnemyRow, StreetRound, StreetTables } from '@/games/rescue/BTY_DataMgr';
import { Street } from '@/games/rescue/rules/BTYGameEnumData';
import { Basic } from '@/games/shooter/rules/rows';

const BASIC: Readonly<Record<number, number>> = {
  [Basic.basicASPD]: 0.5,
  [Basic.basicATK]: 10,
  [Basic.secondCharATK]: 14,
  [Basic.thirdCharATK]: 24,
  [Basic.basicBullet]: 1,
  [Basic.basicPenetrate]: 0,
  [Basic.bulletFlySpeed]: 13,
  [Basic.basicCrit]: 0.05,
  [Basic.critDamage]: 2,
  [Basic.buffMove]: 1.5,
  [Basic.quake]: 8,
  [Basic.speedPlusTimes]: 1,
  [Street.enemyMove]: 38,
  [Street.wallHp]: 100,
  [Street.wordsTime]: 2.6,
  [Street.wordShow]: 14,
  [Street.dieWordDistance]: 240,
};

/** Seconds between skills, and their damage in attacks. */
const SKILLS = {
  1: { cd: 14, atk: 9 },
  4: { cd: 14, atk: 14 },
  6: { cd: 13, atk: 12 },
  7: { cd: 12, atk: 13 },
  8: { cd: 15, atk: 15 },
  11: { cd: 14, atk: 12 },
};

/** No stage throws it out of sight. */
const cars: readonly CarRow[] = [
  { roundCar: 1, moveSpeed: 7.5, HpCar: 700, stepback: 0 },
  { roundCar: 2, moveSpeed: 7.8, HpCar: 1500, stepback: 250 },
  { roundCar: 3, moveSpeed: 8, HpCar: 3400, stepback: 260 },
  { roundCar: 4, moveSpeed: 8.2, HpCar: 7900, stepback: 270 },
];

/** Nibbler, bin, gentleman, rammers, cook; and their strength beside the nibbler's. */
const GANG: readonly [atk: number, shadowSize: number, HPheight: number, strength: number][] = [
  [5, 0.84, 64, 1],
  [8, 0.84, 90, 2.2],
  [10, 0.84, 142, 3.2],
  [20, 1.2, 58, 2],
  [30, 1.2, 146, 7],
];
const enemies = GANG.map(
  ([atk, shadowSize, HPheight], i): EnemyRow => ({
    ...{ id: i + 1, atk, size: 0.84 },
    ...{ shadowSize, HPheight },
  }),
);

const EARLY = 'speedPlus,0.4|ATKplus,8|critPlus,0.15|bulletPlus,1|skillMul,1.5|penetratePlus,1';
const LATE = 'speedPlus,0.7|ATKmul,1.5|critPlus,0.1|bulletPlus,1|ATKplus,5|penetratePlus,1';
const LATE_FROM = 24;

/** What a nibbler of a wave has. */
const strength = (round: number): number => 46 * 1.084 ** (round - 1);

/** One wave after the other: kinds in the lanes 1 to 3, "." for nobody, "*" behind who has a gift; then the kind of gate. */
const PLAN = `
  ..1 0 | ..1* 3 | .1. 0 | 1.1 0 | .2*. 1 | 1.. 0 | .1*1 3 | 2.. 0 | .1. 1 | 1*.2 1 |
  .3. 0 | 2.1* 1 | .1. 0 | 1.4 0 | .2*. 1 | 3.1 0 | .1*. 1 | 2.2 0 | .4. 0 | 1*.3 1 |
  .2. 0 | 1.5* 1 | .11 0 | 2.. 0 | .3*. 1 | 4.2 0 | .1. 0 | 2*.3 1 | .2. 0 | 1.4 0 |
  .5*. 1 | 2.1 0 | .3. 0 | 1*.4 1 | 22. 0 | ..5 0 | 1.3* 1 | .4. 0 | 2.2 0 | .5*. 1 |
  3.1 0 | .2. 0 | 4.4* 1 | .3. 0 | 2.5 0 | .1*2 1 | 5.. 0 | .32 0 | 4.2* 1 | .5. 0 |
  3.3 0 | .2*4 1 | 5.1 0 | 23. 0 | ..5* 1 | 4.3 0 | .52 0 | 3*.4 1 | 25. 0 | 4.5 0`;

const levels = PLAN.split('|').map((wave, i): StreetRound => {
  const [lanes, gate] = wave.trim().split(' ') as [string, string];
  const round = i + 1;
  const [position1, position2, position3] = lanes.match(/[.\d]\*?/g)!.map((cell) => {
    const kind = Number(cell[0]);
    if (!kind) return '';
    const hp = 2 * Math.round((strength(round) * GANG[kind - 1]![3]) / 2);
    return `${kind},${hp}${cell.endsWith('*') ? ',1' : ''}`;
  }) as [string, string, string];
  return {
    ...{ round, roundDistance: round < 6 ? 220 : 180, position1, position2, position3 },
    ...{ buffType: Number(gate), buff1: round < LATE_FROM ? EARLY : LATE },
  };
});

const tables: StreetTables = {
  basicParaCfg: parameters(BASIC),
  characterCfg: characters(SKILLS),
  buffTypeCfg: buffTypes,
  carCfg: cars,
  enemyCfg: enemies,
  levelCfg: levels,
  mateCfg: teams({ 1: [35, 18, 0.15], 2: [30, 30, 0], 3: [40, 14, 4] }),
  wordsCfg: [
    '左边！不对，另一个左边！',
    '草莓味的，快来！',
    '谁拿了我的勺子？',
    '漂亮！给你留一块！',
    '车来了！快打车！',
    '我的蛋糕……',
    '快！快！',
    '打车！',
    '它来了！',
    '蛋糕在抖！',
  ].map((wordContent) => ({ wordContent })),
};

export default { ADGameJsonCfg: tables };
