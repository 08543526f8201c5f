/*
 * Keeps one cover node that is built after the first show() and reused from then on. Loading is
 * asynchronous, so isWanted holds the latest wish and load() applies it when the prefab arrives.
 */
import { engine, instantiate, type Node, Prefab, stopTweens, tween } from '@/engine';
import { emTweenEase, ResourceMgr, TOP_ORDER } from '@/framework';

const STAYS = 0.5;
const FADES = 0.5;

/** Covers everything while another world comes. */
export class WorldCover {
  private node: Node | null = null;
  private isWanted = false;

  show(): void {
    this.isWanted = true;
    const { node } = this;
    if (!node) {
      this.load();
      return;
    }
    // An unfinished fade would otherwise switch the node off again.
    stopTweens(node);
    node.active = true;
    node.opacity = 255;
  }

  hide(): void {
    this.isWanted = false;
    const { node } = this;
    if (!node) return;
    stopTweens(node);
    tween(node)
      .delay(STAYS)
      .to(FADES, { opacity: 0 }, { easing: emTweenEase.circIn })
      .call(() => {
        node.active = false;
      })
      .start();
  }

  /** Nothing has changed behind it. */
  drop(): void {
    this.isWanted = false;
    if (!this.node) return;
    stopTweens(this.node);
    this.node.active = false;
  }

  private load(): void {
    ResourceMgr.getInstance().loadRes('prefabs', 'ui/UIWorldLoading', Prefab, (prefab) => {
      // Two show() calls before the prefab arrives load twice; the second result keeps the first
      // node.
      this.node ??= engine.canvas.addChild(instantiate(prefab), TOP_ORDER);
      this.node.active = this.isWanted;
    });
  }
}
