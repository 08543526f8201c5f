import { type Answer, answerDone, answerVia, SubPlayDataBaseManager } from '@/framework';
import { emVudUzBundles } from './VudUzEvolutionConfig';

type Row = Readonly<Record<string, unknown>>;
export type GameTables = Record<string, readonly Row[]>;

const SOURCE = {
  cfgbundleName: emVudUzBundles.configs,
  cfgFileName: 'GameJsonCfg',
  httpDir: 'climb',
  httpFileName: 'GameJsonCfg.json',
};

/** Tables for the climb, should it ever have rules that are worth a table. */
export class VudUzGameDataMgr extends SubPlayDataBaseManager<GameTables> {
  loadCfg(answer?: Answer<GameTables>): void {
    this.loadData(SOURCE, answer);
  }

  /** Lays newly read tables over those that others may hold already. */
  reloadConfig(answer?: Answer<GameTables>): void {
    const held = this.data;
    const merge = (tables: GameTables): void => {
      this.data = held ? Object.assign(held, tables) : tables;
      answerDone(answer, this.data);
    };
    this.loadData(SOURCE, answerVia(answer, merge));
  }

  /** A number and its text are the same key. */
  getCfgByPrimaryKey(rows: readonly Row[], value: unknown, key = 'id'): Row | null {
    return rows.find((row) => String(row[key]) === String(value)) ?? null;
  }

  getData(): GameTables | null {
    return this.data;
  }
}
