/*
 * Ties the shared cloud copy to the host behind tt(), as number 1 on the server, with the game's
 * id from the launch options.
 */
import { type MiniGameHost, tt } from '../adapters/MiniGameHost';
import { ownStore } from '../playerId';
import { CloudServerMgr } from './CloudServerMgr';

export class ByteDanceServerMgr extends CloudServerMgr {
  protected readonly platform = 1;
  protected readonly store = ownStore;

  protected get host(): MiniGameHost {
    return tt();
  }

  protected get appGameId(): string | undefined {
    return tt().getLaunchOptionsSync?.().extra?.appId;
  }
}
