import { TrackId } from './config/GameTrackDataEvent';
import type { PlayerMgr } from './PlayerMgr';
import { VentrelDataMgr } from './tables/VentrelDataMgr';

/** Gives a player what a product of the store holds; false for a product that the store doesn't have. */
export function deliverGoods(player: PlayerMgr, productId: string): boolean {
  const tables = VentrelDataMgr.getInstance();
  const user = player.getUserData();
  const goods = tables.getAppShopCfg();
  const position = goods.findIndex(({ ID }) => ID === productId);
  if (position >= 0) {
    const { GoodNum } = goods[position];
    player.getTrackData().youmengTrack(TrackId.purchase_2 + position);
    if (GoodNum) user.addADNum(GoodNum[1]);
    else user.ChangeIsPastForever();
    return true;
  }
  if (tables.getAccelerateFightCfg()[0]?.ID !== productId) return false;
  player.getTrackData().youmengTrack(TrackId.purchase_1);
  user.changeIsPaySpeedUp();
  player.calculateAddSpeedTime();
  return true;
}
