/*
 * Holds the loaded tables of a lane game and answers look-ups in them. A concrete game names its
 * `source`, and `loadCfg` has to succeed before any getter that goes through `tables`, which only
 * asserts that `data` is there. Rows are found by a key column, by their position, or as a
 * property of a record. A missing row mostly comes back as null or undefined, while limits and
 * parameters have a fallback.
 */
import { type Answer, answerDone, answerVia, SubPlayDataBaseManager, type TableSource } from '@/framework';
import { EvoluParameter, type SoldierArtRow } from '@/player';
import type {
  ExpRow,
  FigureRow,
  GameAgeRow,
  GameLevelRow,
  GiftRow,
  GuestRow,
  LaneGameRows,
  ResultRow,
  UnitRow,
} from './rows';

type SoldierLevel = NonNullable<LaneGameRows['SoldierLevelCfg']>[number];

/** The games' one time line, and the only one whose art they use. */
const LINE = 1;

/** The tables of a small game on the lane. They stay when it is left. */
export abstract class LaneGameTables<T extends LaneGameRows = LaneGameRows> extends SubPlayDataBaseManager<T> {
  protected abstract readonly source: TableSource;

  loadCfg(answer: Answer<void>): void {
    this.loadData(
      this.source,
      answerVia(answer, () => answerDone(answer, undefined)),
    );
  }

  /** Reads them again; what the answer lacks stays as it is. */
  reloadConfig(done: () => void): void {
    // Taken before the load, since `merge` lays the new tables over these. A table of the same
    // name is replaced whole, not row by row.
    const before = this.data;
    const merge = (): void => {
      this.data = before && { ...before, ...this.data };
      done();
    };
    // A failed load calls `done` as well, so whoever waits for it goes on.
    this.loadData(this.source, { done: merge, fail: merge });
  }

  getData(): T | null {
    return this.data;
  }

  protected get tables(): T {
    return this.data!;
  }

  /**
   * Both values are compared as text, so 3 also finds a row whose key is '3'. The first match
   * wins.
   */
  getCfgByPrimaryKey<R>(rows: readonly R[] | undefined, value: unknown, key: keyof R = 'id' as keyof R): R | null {
    return rows?.find((row) => String(row[key]) === String(value)) ?? null;
  }

  /**
   * Id 4 reads index 3. The row's own `id` names the figure, which units may share, so searching
   * by it could find another unit.
   */
  getSoldierCfgById(id: number): FigureRow | undefined {
    return this.tables.SoldierCfg[id - 1];
  }

  getEnemySoldierCfgById(id: number): UnitRow | undefined {
    return this.tables.EnemyCfg[id - 1];
  }

  getLevelCfgById(level: number): GameLevelRow | null {
    return this.getCfgByPrimaryKey(this.tables.LevelCfg, level);
  }

  /**
   * Reads `data` itself and so works before loading; an empty table gives the fallback too.
   */
  getLevelMax(): number {
    return this.data?.LevelCfg?.length || EvoluParameter.AgeNumMax;
  }

  getExpLevelCfg(level: number): ExpRow | null {
    return this.getCfgByPrimaryKey(this.tables.DiceLevelCfg, level, 'Level');
  }

  getDiceCfg(id: number): ResultRow | null {
    return this.getCfgByPrimaryKey(this.tables.DiceCfg, id, 'ID');
  }

  getBossCfg(id: number): GuestRow | null {
    return this.getCfgByPrimaryKey(this.tables.BossCfg, id);
  }

  /**
   * A stored 0 is kept; only a missing row or value gives the fallback. `V` is a cast, not a
   * check.
   */
  getParamCfgValue<V = number>(id: number | string, fallback = 0 as V): V {
    return (this.tables.DiceParameterCfg[id]?.value as V | undefined) ?? fallback;
  }

  getTroopTimeResCfg(_line: number, id: number): SoldierArtRow | undefined {
    return this.tables.SoldierResTime[LINE]?.SoldierResCfg.find((row) => row.id === id);
  }

  getSoldierAgeLevelCfg(age: number, level: number): SoldierLevel | null {
    return this.tables.SoldierLevelCfg?.find((row) => row.Age === age && row.Level === level) ?? null;
  }

  /**
   * Without the 0, an age that has no rows would give -Infinity.
   */
  getSoldierAgeLevelMax(age: number): number {
    const rows = this.tables.SoldierLevelCfg?.filter((row) => row.Age === age) ?? [];
    return Math.max(0, ...rows.map((row) => row.Level));
  }

  /**
   * An unknown line gets the first row, so only an empty table gives undefined.
   */
  getTimeLineCfg(line: number): LaneGameRows['AgeLockSpendCfg'][number] | undefined {
    const { AgeLockSpendCfg } = this.tables;
    return this.getCfgByPrimaryKey(AgeLockSpendCfg, line, 'line') ?? AgeLockSpendCfg[0];
  }

  getTimeLineAgeCfg(line: number, age: number): GameAgeRow | undefined {
    return this.getTimeLineCfg(line)?.ages.find((row) => row.age === age);
  }

  getTimeLineAgeMax(line: number): number {
    return this.getTimeLineCfg(line)?.ages.length || EvoluParameter.AgeNumMax;
  }

  getDicePar(): LaneGameRows['DiceParameters'] {
    return this.tables.DiceParameters;
  }

  getDiceList(): readonly ResultRow[] {
    return this.tables.DiceCfg;
  }

  getBuffPool(quality: number): { readonly buffPool: readonly number[] } | undefined {
    return this.tables.buffPoolCfg[quality];
  }

  /**
   * The id must be in the table: `GiftBag` reads columns of the result without checking it.
   */
  getBuffCfg(id: number): GiftRow {
    return this.tables.buffTypeCfg[id]!;
  }
}
