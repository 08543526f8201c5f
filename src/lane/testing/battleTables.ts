/*
 * Builds small table rows for tests, anew on each call, and casts them because many columns are
 * left out. Soldiers and enemies have ids 1 to 18 with types going round 1, 2, 3, and soldiers of
 * type 2 are those with `ATKType` 2. The soldier level row has cells for type 2 alone, so in
 * `ownStats` the other types fall back to hp 5 and attack 3.
 */
import type { Tables } from '@/player';

/**
 * Spread into the main levels only; the other kinds write a single `time1` and `battle1`
 * themselves.
 */
const waves = { time1: 1, battle1: '1,2;2,1', time2: 4, battle2: '18,3', time3: 2, battle3: '1,2' };
/**
 * The spread copies references, so these arrays are shared by all level rows of all calls: a test
 * that writes into one changes later tables too.
 */
const board = { GearPos: [], ShopGears: [], PayGears: [] };

/** The smallest tables that a battle of each kind can be played with. */
export const battleTables = (): Partial<Tables> =>
  ({
    AgeLockSpendCfg: [{ line: 1, MAXLevel: 3, ages: [{ line: 1, age: 1, name: 'a', sprDown: 'base1', sprTop: '' }] }],
    LevelCfg: [1, 2, 3].map((id) => ({
      ...{ id, name: `level ${id}`, base: 1, basehp: 50, baseCoin: 1, CoinUp: 1.5, AttributeMarkup: [[1, 3]] },
      ...{
        Reward: [
          [1002, 100],
          [1003, 10],
        ],
        ...board,
        ...waves,
      },
    })),
    NewCopyLevelCfg1: [{ id: 1, name: '1-1', luck: 5, FirstMeat: 40, ...board, time1: 0, battle1: '1,2' }],
    BossLevelCfg: [{ id: 1, name: '1-1', luck: 50, FirstMeat: 40, ...board, time1: 0, battle1: '1,1' }],
    CopyLevelCfg: [
      { id: 1, name: 'copy', luck: 30, FirstMeat: 40, base: 1, basehp: 20, ...board, time1: 9, battle1: '1,1' },
    ],
    SoldierCfg: Array.from({ length: 18 }, (_, i) => ({
      ...{ id: i + 1, SoldType: (i % 3) + 1, ATKType: i % 3 === 1 ? 2 : 1, hp: 5, atk: 3, void1: `role${i + 1}` },
    })),
    SoldierLevelCfg: [{ Age: 1, Level: 1, HP2: 2.2, ATK2: 4.4 }],
    SoldierResTime: {
      1: {
        id: 1,
        SoldierResCfg: Array.from({ length: 18 }, (_, i) => ({
          ...{ id: i + 1, bundle: 'Troop', path: 'soldier', preform: `role${i + 1}` },
          spineRes: ['TroopAni', `TimeLine1/role${i + 1}/role${i + 1}`],
        })),
      },
    },
    EnemyCfg: Array.from({ length: 18 }, (_, i) => ({
      ...{ id: i + 1, SoldType: (i % 3) + 1, hp: 4, atk: 1, gold: 3, exp: 2, muscle: 1 },
    })),
    BossCfg: [{ id: 1, name: 'boss', hp: 100, atk: 5, prefab: 'boss1', icon: 'boss1' }],
    base1: [{ level: 1, hp: 30 }],
    GearLevelCfg: [
      { Level: 1, REXP: 6, AutoEXP: 0 },
      { Level: 2, AutoEXP: 0 },
    ],
    BossGearLevelCfg: [],
  }) as unknown as Partial<Tables>;
