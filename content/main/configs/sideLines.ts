import type { TimeLineRow, ValueRow } from '@/player/tables/rows';
import type { Tables } from '@/player/tables/Tables';
import { AGE_TEXTS } from './ages';
import { baseName, landscapeName } from './assets';
import { levelGold, round } from './curves';
import { bossCfg } from './levels';

// Time lines of the card world and the block world: six ages of six levels each.

export const AGES = 6;
export const LINES = 4;
export const LEVELS_PER_AGE = 6;
export const LEVELS = AGES * LEVELS_PER_AGE;
/** Who fights in a level. */
export const ageOfLevel = (level: number) => Math.ceil(level / LEVELS_PER_AGE);

/** Of leaving an age, as a multiple of what its first level pays. */
const AGE_PRICE = 3;
export const agePrice = (age: number) => round(AGE_PRICE * levelGold((age - 1) * LEVELS_PER_AGE + 1));

/** `more`: columns that only one world has. */
export const ageLines = (more: Record<string, unknown> = {}): TimeLineRow[] =>
  Array.from({ length: LINES }, (_, i) => ({
    line: i + 1,
    MAXLevel: LEVELS,
    ages: AGE_TEXTS.slice(0, AGES).map(([name, time, info, again], index) => ({
      line: i + 1,
      age: index + 1,
      name,
      spend: agePrice(index + 1),
      sprDown: baseName(index + 1),
      sprTop: '',
      bg: landscapeName(index + 1),
      time,
      info: (i && again) || info,
      ...more,
    })),
  }));

/** "1-1" to "1-10", then "2-1". */
export const ladderName = (id: number) => `${Math.ceil(id / 10)}-${((id - 1) % 10) + 1}`;

/** The main world's bosses, as strong as `power` says, and the ladder on which they wait. */
export const bossTables = (
  power: (boss: number) => { hp: number; atk: number },
  more: Record<string, unknown> = {},
): Pick<Tables, 'BossCfg' | 'BossLevelCfg'> => ({
  BossCfg: bossCfg.map((row) => ({ ...row, ...power(row.id) })),
  BossLevelCfg: bossCfg.map(({ id }) => ({
    id,
    name: ladderName(id),
    luck: 20 + 30 * id,
    time1: 0,
    battle1: `${id},1`,
    ...more,
  })),
});

export const sideParameters = {
  DefaultMeatNum: 25,
  DefaultCoin: 0,
  DefaultDiamond: 0,
  /** Entries into each dungeon a day. */
  CopyFreeTime: 2,
  /** Seconds to think about it. */
  ReliveTime: 10,
  /** In a battle. */
  ReliveNum: 1,
  GuideDefaultMeatNum: 30,
};

/** A list of rows with an id and a value. */
export const valueRows = (values: Record<number, number>): ValueRow[] =>
  Object.entries(values).map(([id, value]) => ({ id: Number(id), value }));
