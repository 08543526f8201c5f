import type { RuvuZerevu_DataMgr } from '../RuvuZerevu_DataMgr';

export const AGES = 6;

/** The age of a run: broken boxes bring it on. */
export class RuvuZerevu_LevelCtrl {
  level = 1;
  /** Gathered in this age. */
  levelNum = 0;
  levelNumMax: number;
  onLevelUp: () => void = () => {};

  constructor(private readonly tables: RuvuZerevu_DataMgr) {
    this.levelNumMax = tables.getAgeCfgById(1)?.spend ?? 99;
  }

  /** At most one new age at a time; the rest waits for the next box. */
  setLevelNum(experience: number): void {
    this.levelNum += experience;
    if (this.levelNum >= this.levelNumMax && this.level < AGES) this.levelUP();
  }

  /** Of the bar; past the last need it stays as it is. */
  get share(): number {
    return Math.min(1, this.levelNum / this.levelNumMax);
  }

  private levelUP(): void {
    this.level++;
    this.levelNum -= this.levelNumMax;
    this.levelNumMax = this.tables.getAgeCfgById(this.level)!.spend;
    this.onLevelUp();
  }
}
