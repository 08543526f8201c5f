import { Component, type Node, stopTweens, Toggle, tween, Widget } from '@/engine';

/** How much wider the chosen tab is than it would be among equals. */
const WIDER = 1.28;
const INK = 3;
const RISE = 30;
const HOP = 14;
const SECONDS = 0.16;
/** The bar leaves the window at its lower edge. */
const SUNK = -190;
const SINKING = 0.2;
const COMING = 0.25;

/** Sets the tabs side by side; the chosen one grows out of the bar, and its icon hops. The whole bar can sink. */
export class HubTabBar extends Component {
  private tabs: Node[] = [];
  private chosen: Node | null = null;
  /** Where the moving pieces are at rest. */
  private readonly heights = new Map<Node, number>();

  override onLoad(): void {
    this.tabs = this.node.children.filter((child) => child.getComponent(Toggle));
    for (const tab of this.tabs) {
      for (const path of ['checkmark', 'checkmark/sprIcon']) {
        const piece = tab.getChildByPath(path);
        if (piece) this.heights.set(piece, piece.y);
      }
    }
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const chosen = this.tabs.find((tab) => tab.getComponent(Toggle)!.isChecked);
    if (!chosen || chosen === this.chosen) return;
    const isFirst = !this.chosen;
    this.chosen = chosen;
    this.arrange(chosen, isFirst);
    if (!isFirst) this.lift(chosen);
  }

  /** While it moves, nobody can tap it. `arrived` isn't called when the bar has to turn round on its way. */
  show(isShown: boolean, arrived?: () => void): void {
    const { node } = this;
    const edge = this.getComponent(Widget)!;
    stopTweens(edge);
    node.pauseTouches();
    if (isShown) {
      node.active = true;
      tween(edge)
        .to(COMING, { bottom: 0 }, { easing: 'backOut' })
        .call(() => {
          node.resumeTouches();
          arrived?.();
        })
        .start();
    } else {
      tween(edge)
        .to(SINKING, { bottom: SUNK }, { easing: 'quadIn' })
        .call(() => {
          node.active = false;
          arrived?.();
        })
        .start();
    }
  }

  /** The lock of a closed tab rattles. */
  refuse(tab: Node): void {
    const lock = tab.getChildByName('ndLock');
    if (!lock) return;
    stopTweens(lock);
    const rattle = tween(lock).set({ x: -6 }).delay(0.03).set({ x: 6 }).delay(0.03);
    tween(lock).repeat(3, rattle).set({ x: 0 }).start();
  }

  private arrange(chosen: Node, atOnce: boolean): void {
    const room = this.node.width;
    const wide = (room / this.tabs.length) * WIDER;
    const narrow = (room - wide) / (this.tabs.length - 1);
    let left = -room / 2;
    for (const tab of this.tabs) {
      tab.width = tab === chosen ? wide : narrow;
      tab.zIndex = tab === chosen ? 1 : 0;
      const x = left + tab.width / 2;
      left += tab.width;
      stopTweens(tab);
      // It may have waved just now.
      Object.assign(tab, { angle: 0, scale: 1 });
      if (atOnce) tab.x = x;
      else tween(tab).to(SECONDS, { x }, { easing: 'quadOut' }).start();
    }
    const look = chosen.getChildByName('checkmark');
    if (look) look.width = wide + INK;
  }

  private lift(tab: Node): void {
    const move = (path: string, from: number, over: number): void => {
      const piece = tab.getChildByPath(path);
      const y = piece && this.heights.get(piece);
      if (!piece || y == null) return;
      stopTweens(piece);
      tween(piece)
        .set({ y: y + from })
        .to(SECONDS, { y: y + over }, { easing: 'quadOut' })
        .to(SECONDS, { y }, { easing: 'quadInOut' })
        .start();
    };
    move('checkmark', -RISE, 4);
    move('checkmark/sprIcon', 0, HOP);
  }
}
