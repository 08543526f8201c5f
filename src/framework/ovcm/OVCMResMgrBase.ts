import { BlockInput, engine, Node } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Above everything else that stands under the same parent. */
export const TOP_ORDER = 99_999;

/** Shared nodes of a world or game: the root of flying icons, and covers that swallow touches. */
export class OVCMResMgrBase extends OVCMSingleBase {
  private _uiRoot: Node | null = null;
  private _iconEffectRoot: Node | null = null;

  setUIRoot(root: Node): void {
    this._uiRoot = root;
  }

  getUIRoot(): Node | null {
    return this._uiRoot;
  }

  getIconFlyRoot(): Node {
    if (!this._iconEffectRoot?.isValid) {
      this._iconEffectRoot = engine.canvas.addChild(new Node('ovcm_icon_effect'), TOP_ORDER);
    }
    return this._iconEffectRoot;
  }

  /** The pool that the flying coins come from; a world with flying coins names its own. */
  getCoinIconPoolKey(): string {
    return '';
  }

  /** A world with flying icons lets them sound here. */
  playIconFlyAudio(): void {}

  /** Swallows every touch, over `parent` or the whole window, until it is removed or `seconds` have passed. */
  addBlockTouchEvent(name: string, seconds = Number.NaN, parent: Node | null = null): void {
    const under = parent?.isValid ? parent : engine.canvas;
    const cover = new Node(name);
    // The window may grow meanwhile.
    cover.setSize(engine.view.width, 2 * engine.view.height);
    cover.addComponent(BlockInput);
    under.addChild(cover, TOP_ORDER);
    if (!Number.isNaN(seconds)) engine.scheduler.scheduleOnce(() => cover.destroy(), cover, seconds);
  }

  removeBlockTouchEvent(name: string, parent: Node | null = null): void {
    (parent?.isValid ? parent : engine.canvas).getChildByName(name)?.destroy();
  }
}
