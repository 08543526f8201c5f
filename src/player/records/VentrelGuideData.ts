import { GameConfig } from '../config/Config';
import { PlayerRecord } from './PlayerRecord';

interface GuideState {
  /** Finished steps. */
  guides: number[];
  isShowCardUnLockTip: boolean;
  isShowDungeonUnlockTip: boolean;
}

/** The gear board's tutorial: the steps of the shop, from 1 on, then those of the home screen. */
export class VentrelGuideData extends PlayerRecord<GuideState> {
  gameKey = `${GameConfig.AppCacheName}GearGuideData`;
  override aliseMap: Record<string, string> = {
    guides: 'a',
    isShowCardUnLockTip: 'b',
    isShowDungeonUnlockTip: 'c',
  };
  protected readonly lastShopStep: number = 6;
  protected readonly lastStep: number = 10;

  protected override example(): object {
    return { ...this.createData(), guides: [0] };
  }

  createData(): GuideState {
    return { guides: [], isShowCardUnLockTip: false, isShowDungeonUnlockTip: false };
  }

  protected override repair(): void {
    this.resetGuideData();
  }

  /** An unfinished shop tutorial begins again from its first step. */
  resetGuideData(): void {
    if (!this.isInGuideGameShop()) return;
    this.data.guides = this.data.guides.filter((step) => step < 1 || step > this.lastShopStep);
  }

  hasGuide(step: number): boolean {
    return this.data.guides.includes(step);
  }

  saveGuide(step: number): void {
    if (this.hasGuide(step)) return;
    this.data.guides.push(step);
    this.saveData();
  }

  finishedGuide(): void {
    for (let step = 0; step <= this.lastStep; step++) this.saveGuide(step);
  }

  isInGuideGameShop(): boolean {
    return !this.hasGuide(this.lastShopStep);
  }

  /** The shop's next step, 0 when all are done. */
  getGameShopGuideID(): number {
    for (let step = 1; step <= this.lastShopStep; step++) if (!this.hasGuide(step)) return step;
    return 0;
  }

  /** No lesson is left, neither in the shop nor on the home screen. */
  isAllTaught(): boolean {
    return this.hasGuide(this.lastStep);
  }

  isGuideEnd(): boolean {
    return this.hasGuide(this.lastShopStep) && this.hasGuide(this.lastShopStep + 1);
  }

  getShowCardUnLockTip(): boolean {
    return this.data.isShowCardUnLockTip;
  }

  saveShowCardUnLockTip(): void {
    this.data.isShowCardUnLockTip = true;
    this.saveData();
  }

  getShowDungeonUnlockTip(): boolean {
    return this.data.isShowDungeonUnlockTip;
  }

  saveShowDungeonUnlockTip(): void {
    this.data.isShowDungeonUnlockTip = true;
    this.saveData();
  }
}
