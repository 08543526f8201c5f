/*
 * Builds a small set of tables that tests load in place of the game's, with numbers chosen so that
 * results are easy to tell apart. Every call makes new rows, so a test can sort or change them
 * without touching the next one. The cast at the end hides missing columns from the type checker:
 * code that reads a further column gets `undefined` until it is added here.
 */
import type { Tables } from '../tables/Tables';

/**
 * Two levels of a growth table. Only the first has a price, since level 2 is the top; `row` adds
 * the column that differs, such as `hp`.
 */
const growth = <T>(row: T) => [
  { level: 1, ...row, spend: 10 },
  { level: 2, ...row },
];
/**
 * Ages count from 1 within their line, and each costs 100.
 */
const ages = (line: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ line, age: i + 1, name: `age${i + 1}`, spend: 100 }));

/** Two time lines, of 7 and 2 ages, and a row or two of everything that rules ask for. */
export const fixture = (): Partial<Tables> =>
  ({
    AgeLockSpendCfg: [
      { line: 1, MAXLevel: 10, ages: ages(1, 7) },
      { line: 2, MAXLevel: 5, ages: ages(2, 2) },
    ],
    base1: growth({ hp: 1 }),
    base2: growth({ hp: 2 }),
    base6: growth({ hp: 6 }),
    SystemOpenCfg: [
      { id: 3, value: 0 },
      { id: 1, value: 2 },
      { id: 2, value: 3 },
      { id: 14, value: 3 },
    ],
    paramsCfg: [
      { id: 3, name: 'OffLineOpen', value: '2' },
      { id: 5, name: 'UnlockTimelineCondition', value: '2,3,5' },
    ],
    GearParameterCfg: { 8: { id: 8, value: 50 }, 20: { id: 20, value: 0 } },
    TaskCfg: [
      { id: 1, types: 1, param: 2, luck: 5, text: '' },
      { id: 2, types: 7, param: 2, luck: 7, text: '' },
    ],
    CopyLevelCfg: [{ id: 1, luck: 30 }],
    CardsCfg: [
      { id: 1, quality: 4, influence: '1,3', level1: '0.1,0.2', level2: '0.3,0.4' },
      { id: 2, quality: 4, influence: '1,1', level1: '0.01,0.02' },
    ],
    CardLevelConsumption: [
      { id: 1, level: 1, common: 2 },
      { id: 2, level: 2 },
    ],
    SummonLevel: [
      { id: 1, level: 1, experience: 10 },
      { id: 2, level: 2, experience: 20 },
      { id: 3, level: 3 },
    ],
    SlotCfg: [
      { ID: 1, Type: 1 },
      { ID: 2, Type: 2 },
      { ID: 3, Type: 1 },
    ],
    MedicineCfg: [{ ID: 1, Duration: 100, AttributeCfg: [{ Value: 0.5 }, { Value: 0.7 }] }],
    StoryMissionCfg: [{ id: 1, typeNum: [1, 3] }],
    ADSLimitCfg: [{ id: 4, LimitTimes: 2 }],
    giftCfg: [
      { id: 1, gift_num: 'Hello', exchange_time: 1, rewards: [[1003, 5]] },
      { id: 2, gift_num: 'LATER', begin_time: '2030-01-01 00:00:00', rewards: [] },
      { id: 3, gift_num: 'GONE', end_time: '2020-01-01', rewards: [] },
    ],
  }) as unknown as Partial<Tables>;
