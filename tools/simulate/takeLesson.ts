import type { GearBoard } from '@/gearboard';
import type { Hands } from './Hands';

/** A new player's first purchases are led by the hand. */
export function takeLesson({ world }: GearBoard, hands: Hands): void {
  const guide = world.player.getGearGuideData();
  hands.look();
  for (let step = guide.getGameShopGuideID(); step > 0; step = guide.getGameShopGuideID()) {
    const row = world.tables.getGuideCfg(step);
    if (!row?.ShopGears) return;
    guide.saveGuide(step);
    hands.buy(row.ShopGears[1] ? 2 : 1, (row.Pos ?? 1) - 1);
  }
}
