/*
 * Stores the battle settings of the debug screens: enemies by level, values by boss, and a badge
 * flag. Setting replaces the values of an existing entry or adds one, so each level or boss set
 * this way has a single entry. The getters give null where nothing was set, which tells a caller
 * that there is no override. Each change is saved at once.
 */
import { GameConfig } from '../config/Config';
import { PlayerRecord } from './PlayerRecord';

/** A level's enemies as a tester wants them. */
export interface GmLevel<Waves = unknown> {
  gmLevel: number;
  /** Hit points of the enemy base. */
  gmBase: number;
  gmTroopList: Waves;
}

export interface GmBoss {
  id: number;
  hp: number;
  /** How many soldiers a blow hits. */
  attNum: number;
}

interface GmState {
  gaInfo: GmLevel[];
  bossInfo: GmBoss[];
  badge: boolean;
}

/** What the debug screens change in battles. */
export class GameGMData extends PlayerRecord<GmState> {
  gameKey = `${GameConfig.AppCacheName}GameGMData`;
  override aliseMap: Record<string, string> = { gaInfo: 'a', bossInfo: 'b', badge: 'c' };
  override protoId = 2;

  createData(): GmState {
    return { gaInfo: [], bossInfo: [], badge: false };
  }

  getGmLevel(level: number): GmLevel | null {
    return this.data.gaInfo.find((entry) => entry.gmLevel === level) ?? null;
  }

  setGmLevel(gmLevel: number, gmBase: number, gmTroopList: unknown): void {
    const entry = this.getGmLevel(gmLevel);
    // Changes the stored entry in place, so a reference from getGmLevel sees the new values. The
    // key stays as it is.
    if (entry) Object.assign(entry, { gmBase, gmTroopList });
    else this.data.gaInfo.push({ gmLevel, gmBase, gmTroopList });
    this.saveData();
  }

  delGmLevel(level: number): void {
    // Builds a new list; for a level without an entry it leaves the content alone and still saves.
    this.data.gaInfo = this.data.gaInfo.filter((entry) => entry.gmLevel !== level);
    this.saveData();
  }

  getBossInfo(id: number): GmBoss | null {
    return this.data.bossInfo.find((boss) => boss.id === id) ?? null;
  }

  setBossInfo(id: number, hp: number, attNum: number): void {
    const boss = this.getBossInfo(id);
    if (boss) Object.assign(boss, { hp, attNum });
    else this.data.bossInfo.push({ id, hp, attNum });
    this.saveData();
  }

  delBossInfo(id: number): boolean {
    // Returns false and skips the save when there is nothing to delete.
    if (!this.getBossInfo(id)) return false;
    this.data.bossInfo = this.data.bossInfo.filter((boss) => boss.id !== id);
    this.saveData();
    return true;
  }

  getBadge(): boolean {
    return this.data.badge;
  }

  setBadge(on: boolean): void {
    this.data.badge = on;
    this.saveData();
  }
}
