import { CacheUtils, CLEARDATA, EventMgr, services } from '@/framework';

/** Deletes everything that the game keeps on this device and begins anew. */
export function wipeSave(): void {
  EventMgr.getInstance().emit(CLEARDATA, true);
  CacheUtils.clearAll();
  services.platform.restart();
}
