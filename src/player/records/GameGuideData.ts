import { GameConfig } from '../config/Config';
import { PlayerRecord } from './PlayerRecord';

/** The step of the home screen's tutorial. */
export class GameGuideData extends PlayerRecord<{ currentId: number; dungeonTips: boolean }> {
  gameKey = `${GameConfig.AppCacheName}guide`;
  override protoId = 2;
  readonly endId = 7;

  createData(): { currentId: number; dungeonTips: boolean } {
    return { currentId: 1, dungeonTips: false };
  }

  getCurrentId(): number {
    return this.data.currentId;
  }

  setCurrentId(id: number): number {
    this.data.currentId = id;
    this.saveData();
    return id;
  }

  addCurrentId(save = true): void {
    this.data.currentId++;
    if (save) this.saveData();
  }

  /** The board's tutorial took this one's place, so it counts as finished. */
  getGuideEnd(): boolean {
    return true;
  }

  getDungeonTips(): boolean {
    return this.data.dungeonTips;
  }

  setDungeonTips(): void {
    this.data.dungeonTips = true;
    this.saveData();
  }
}
