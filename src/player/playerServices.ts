/*
 * Adapts the player manager to the services that lower rooms call. Each call looks the manager up
 * again, so building the services captures no player.
 */
import type { Services } from '@/framework';
import { global } from './config/EvoluEnum';
import { deliverGoods } from './deliverGoods';
import { PlayerMgr } from './PlayerMgr';

/** What lower rooms ask of the player. */
export function playerServices(): Pick<Services, 'player' | 'tickets' | 'deliver'> {
  const player = () => PlayerMgr.getInstance();
  const user = () => player().getUserData();
  return {
    player: {
      abType: () => player().getAbType(),
      dynamicAbType: () => player().getDynamicAbType(),
      versionName: () => player().getTrackData().getVersionName(),
      addDiamonds: (count) => user().addDiamondNum(count),
    },
    tickets: {
      // Readiness is tested first, so asking early gives false, and 0 for the count below, without
      // reading user data.
      hasPass: () => player().isReady && user().getIsPastForever(),
      count: () => (player().isReady ? user().getADNum() : 0),
      spend: (count) => user().subADNum(count),
      add: (count) => user().addADNum(count),
      setPaidByTicket: (on) => {
        global.isUesAdPost = on;
      },
    },
    // Gives false before the player is ready, without attempting the delivery.
    deliver: (productId) => player().isReady && deliverGoods(player(), productId),
  };
}
