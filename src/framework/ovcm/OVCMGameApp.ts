import { engine } from '@/engine';
import { CacheUtils } from '../utils/CacheUtils';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Tells whoever wants to know that the game goes to the background, perhaps for good. */
export class OVCMGameApp extends OVCMSingleBase {
  private readonly gameHideEventMap = new Map<string, () => void>();

  static get inst(): OVCMGameApp {
    return OVCMGameApp.getInstance();
  }

  constructor() {
    super();
    engine.on('hide', this.onGameHide, this);
  }

  /** A second handler of the same name takes the place of the first. */
  addGameHideEvent(name: string, handler: () => void, target: object | null = null): void {
    this.gameHideEventMap.set(name, () => handler.call(target));
  }

  removeGameHideEvent(name: string): void {
    this.gameHideEventMap.delete(name);
  }

  /** What the handlers have put into records is written at once: there may be no later. */
  private onGameHide(): void {
    for (const handler of [...this.gameHideEventMap.values()]) handler();
    CacheUtils.flush();
  }
}
