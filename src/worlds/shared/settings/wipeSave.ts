import { FrameworkText, services } from '@/framework';
import { ServerDataMgr } from '@/platform';

/** Deletes everything that the game keeps of the player, here and on the makers' server, and begins anew. */
export const wipeSave = (): void =>
  ServerDataMgr.getInstance().clearAllData((isCleared) => isCleared || services.tip(FrameworkText.loadFailed));
