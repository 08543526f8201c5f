import { BlockInput, engine, Node } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Above everything else that stands under the same parent. */
export const TOP_ORDER = 99_999;

/** Covers that swallow touches. */
export class OVCMResMgrBase extends OVCMSingleBase {
  /** Swallows every touch, over `parent` or the whole window, until it is removed or `seconds` have passed. */
  addBlockTouchEvent(name: string, seconds = Number.NaN, parent: Node | null = null): void {
    const under = parent?.isValid ? parent : engine.canvas;
    const cover = new Node(name);
    cover.setSize(engine.view.width, engine.view.height);
    cover.addComponent(BlockInput);
    under.addChild(cover, TOP_ORDER);
    if (!Number.isNaN(seconds)) engine.scheduler.scheduleOnce(() => cover.destroy(), cover, seconds);
  }

  removeBlockTouchEvent(name: string, parent: Node | null = null): void {
    (parent?.isValid ? parent : engine.canvas).getChildByName(name)?.destroy();
  }
}
