/*
 * Supplies the ideas and the bookkeeping for battles in the block world. While the buff offer
 * exists, the ideas are its buttons; otherwise they are taps and drags between the slots and the
 * grid. The books extend the common ones by this world's gold bonus and a check of its own
 * counters.
 */
import type { Node } from '@/engine';
import { UIMgr } from '@/framework';
import { BlockSquareLevelDataMgr } from '@/worlds/block/battle/BlockSquareLevelDataMgr';
import { UIBlockSquaresID } from '@/worlds/block/config/BlockSquaresConfig';
import { Books } from './Books';
import { type Hands, HIGH, type Play } from './Play';

/**
 * Offsets count from the middle of the 750 by 1334 window, so BUY lies at (616, 80).
 */
const at = (x: number, y: number) => ({ x: 375 + x, y: 667 + y });
const BUY = at(241, -587);
/**
 * One of four places, at x 68, 176, 284 or 392.
 */
const slot = ({ random }: Hands) => at(-307 + 108 * Math.floor(4 * random()), -587);
const cell = ({ random }: Hands) => at(-187 + 540 * random(), 40 - 540 * random());

/** Somebody with a box of toys. */
export const playBlocks: Play = (hands) => {
  const offer = UIMgr.getInstance().getUIById(UIBlockSquaresID.UISelectBuff)?.node;
  const press = (button: Node | null | undefined) => button?.emit('touchend');
  if (offer)
    return [
      [4, () => press(offer.getChildByPath(`root/ndItemList/item_${1 + Math.floor(3 * hands.random())}/btn`))],
      [1, () => press(offer.getChildByPath('root/btnRefresh'))],
      [1, () => press(offer.getChildByPath('root/btnBuyAll'))],
      [1, () => press(offer.getChildByPath('root/btnClose'))],
    ];
  // The weights add up to 26.7, so dragging from a slot to a cell comes up in about 37% of picks.
  return [
    [10, () => hands.random() < hands.zeal && hands.tap(BUY)],
    [10, () => hands.drag(slot(hands), cell(hands))],
    [4, () => hands.drag(cell(hands), cell(hands))],
    [1, () => hands.drag(cell(hands), slot(hands))],
    [1, () => hands.tap(cell(hands))],
    [0.5, () => hands.tap(HIGH.pause)],
    [0.2, () => hands.tap(HIGH.speedUp)],
  ];
};

export class BlockBooks extends Books {
  protected override get bonus(): number {
    // Books adds this share to the collected gold: 100 at 0.5 makes 150.
    return BlockSquareLevelDataMgr.getInstance().getOverGoldAddition();
  }

  override close(prize: number): boolean {
    const win = super.close(prize);
    const level = BlockSquareLevelDataMgr.getInstance();
    this.check('meat and points', [level.getGearMuscle(), level.getScore()], [0, 0]);
    return win;
  }
}
