import { PlayerMgr, VentrelDataMgr } from '@/player';
import type { Board } from './Board';

/** A new player's first purchases are led by the hand. False when there is nothing left to learn. */
export function takeLesson(board: Board, isFirstVisit: boolean): boolean {
  const player = PlayerMgr.getInstance();
  if (!player.isInGuideGameShop()) return false;
  const guide = player.getGearGuideData();
  if (isFirstVisit) guide.resetGuideData();
  let isTaught = false;
  for (let step = guide.getGameShopGuideID(); step > 0; step = guide.getGameShopGuideID()) {
    const { ShopGears, Pos = 1 } = VentrelDataMgr.getInstance().getGuideCfg(step) ?? {};
    if (!ShopGears && isTaught) break;
    guide.saveGuide(step);
    if (!ShopGears) continue;
    board.show(ShopGears);
    board.buy(ShopGears[1] ? 1 : 0, Pos - 1);
    isTaught = true;
  }
  return isTaught;
}
