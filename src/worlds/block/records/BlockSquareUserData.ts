import { GameConfig, type UserState } from '@/player';
import { SideUserData } from '../../shared/player/SideUserData';
import { blockWorld } from '../blockWorld';

interface BlockState extends UserState {
  /** Bags that were taken off the board in this age. */
  unlockBags: number[];
}

/** The progress in the block world. */
export class BlockSquareUserData extends SideUserData<BlockState> {
  gameKey = `${GameConfig.AppCacheName}BlockSquareUserData`;

  constructor() {
    super(blockWorld);
  }

  protected override example(): object {
    return { ...super.example(), unlockBags: [1] };
  }

  createData(): BlockState {
    return { ...this.newState(), unlockBags: [] };
  }

  getUnlockBags(): readonly number[] {
    return this.data.unlockBags;
  }

  addUnlockBag(bag: number): void {
    if (this.data.unlockBags.includes(bag)) return;
    this.data.unlockBags.push(bag);
    this.saveData();
  }

  override upAge(): void {
    this.data.unlockBags = [];
    super.upAge();
  }

  override upTimeLine(): void {
    this.data.unlockBags = [];
    super.upTimeLine();
  }

  protected override isGoalReached(line: number, age: number): boolean {
    const present = this.getTimeLineNum();
    return line < present || (line === present && age <= this.getAgeNum());
  }
}
