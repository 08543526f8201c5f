import type { Term } from './Formula';
import type { Ore } from './Ore';

/** What a mine tells whoever shows it. This one shows nothing, so that it can be dug without a picture. */
export class MineView {
  /** The window goes down to the mine, or back to the lane. */
  slide(_isDown: boolean): void {}
  /** Other ores lie in the ground. */
  laidOut(): void {}
  caught(_ore: Ore, _isFirst: boolean): void {}
  carried(_ore: Ore): void {}
  /** An ore has come up and changed a factor. */
  collected(_ore: Ore, _term: Term | null): void {}
  exploded(_bomb: Ore, _victim: Ore | null): void {}
  changed(_term: Term): void {}
  /** The haul is worth so much food, which is paid when that has been read. */
  counted(_food: number): void {}
  /** Ready for the next dig. */
  reset(): void {}
  paused(): void {}
}
