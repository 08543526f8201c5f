import { Component, type Node, Toggle, tween } from '@/engine';
import { TweenMgr } from '@/framework';
import { arrive } from './fade';
import type { HubTabBar } from './HubTabBar';
import { type HubPanel, HubTab } from './HubWorld';

const ALL = Object.values(HubTab);
const LOOKS = ['Background', 'checkmark'];
const WITH_DOT = [HubTab.Dungeons, HubTab.Cards, HubTab.Soldiers];

/** The tabs of a hub and what lies behind them; one panel is on the screen. */
export class HubTabs {
  chosen = HubTab.Home;
  /** Those with a red dot and news. */
  calling: Node[] = [];

  constructor(
    private readonly bar: HubTabBar,
    /** A tab without one stays closed. */
    readonly panels: Readonly<Record<HubTab, Node | null>>,
    /** The player has come far enough for a tab. */
    private readonly isReached: (tab: HubTab) => boolean,
  ) {
    for (const tab of ALL) {
      const panel = panels[tab];
      if (panel) panel.active = tab === this.chosen;
    }
    for (const tab of WITH_DOT) for (const dot of this.dots(tab)) TweenMgr.getInstance().playHeartAni(dot);
  }

  node(tab: HubTab): Node {
    return this.bar.node.getChildByName(tab)!;
  }

  check(tab: HubTab): void {
    this.node(tab).getComponent(Toggle)!.isChecked = true;
  }

  /** `turn` gets every toggle that the player, or the program, has touched. */
  listen(turn: (toggle: Toggle) => void, listener: object): void {
    for (const tab of ALL) this.node(tab).on('toggle', turn, listener);
  }

  goHome(): void {
    this.check(HubTab.Home);
  }

  isOpen(tab: HubTab): boolean {
    return this.panels[tab] !== null && this.isReached(tab);
  }

  /** False when the tab is closed: the bar goes back to the one before. */
  turnTo(tab: HubTab): boolean {
    const panel = this.isOpen(tab) ? this.panels[tab] : null;
    if (!panel) {
      this.check(this.chosen);
      this.bar.refuse(this.node(tab));
      return false;
    }
    this.panels[this.chosen]!.active = false;
    panel.active = true;
    this.chosen = tab;
    if (tab !== HubTab.Home) arrive(panel);
    return true;
  }

  /** Time for what may be looked at next. */
  prepare(): void {
    for (const tab of ALL) for (const panel of this.partsOf(tab)) panel.prepare?.();
  }

  showLocks(): void {
    for (const tab of ALL) {
      const lock = this.node(tab).getChildByName('ndLock');
      if (lock) lock.active = !this.isOpen(tab);
    }
  }

  /** A red dot where something waits. */
  light(): void {
    const red = WITH_DOT.filter((tab) => this.isOpen(tab) && this.partsOf(tab).some((panel) => panel.showRed?.()));
    for (const tab of WITH_DOT) for (const dot of this.dots(tab)) dot.active = red.includes(tab);
    const news = red.filter((tab) => this.partsOf(tab).some((panel) => panel.isNews?.() ?? panel.showRed?.()));
    this.calling = news.map((tab) => this.node(tab));
  }

  /** A copy of the tab's icon appears there and lands on the tab. */
  flyIcon(name: HubTab, from: Node): void {
    const tab = this.node(name);
    const icon = tab.getChildByPath('Background/sprIcon')?.clone();
    if (!icon) return;
    tab.addChild(icon);
    icon.worldPosition = from.worldPosition;
    tween(icon)
      .set({ scale: 0 })
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .delay(0.5)
      .to(0.2, { x: 0, y: -16 })
      .call(() => icon.destroy())
      .start();
  }

  private dots(tab: HubTab): Node[] {
    return LOOKS.map((look) => this.node(tab).getChildByPath(`${look}/red`)).filter((dot) => dot !== null);
  }

  private partsOf(tab: HubTab): HubPanel[] {
    return (this.panels[tab]?.getComponents(Component) ?? []) as HubPanel[];
  }
}
