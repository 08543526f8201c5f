import { engine } from '@/engine';
import { type BaseUI, type UIID, UIMgr } from '@/framework';

/** Milliseconds between two looks whether something still lies over the hub, or is on its way there. */
const LOOK_AGAIN = 500;

/** What comes by itself in a hub: one thing after the other, and only to a player who is at home and sees nothing else. */
export class HubNews {
  private readonly waiting: { show(): void; screen?: UIID }[] = [];
  /** The screen that is open, or follows the one that was. */
  private told: UIID | undefined;
  /** Nothing comes before that. */
  private due = 0;

  constructor(
    private readonly home: BaseUI,
    private readonly isAtHome: () => boolean,
  ) {}

  /** Loads the screen first, or tells that it can't be had now. */
  open(screen: UIID, open: () => void, fail?: () => void): void {
    UIMgr.getInstance().preLoadUI(screen, { done: () => this.add(open, screen), fail });
  }

  /** The next one waits until the screen is closed, if there is one. */
  add(show: () => void, screen?: UIID): void {
    this.waiting.push({ show, screen });
    // Touches of this very frame come before it.
    this.home.scheduleOnce(this.tell);
  }

  /** Nothing comes for so many milliseconds. */
  hush(milliseconds: number): void {
    this.due = engine.now() + milliseconds;
  }

  /** `next` opens by itself when `screen` is gone. */
  onClosed(screen: UIID, next?: UIID): void {
    if (screen !== this.told) return;
    this.told = next;
    this.home.scheduleOnce(this.tell);
  }

  /** A screen that could not be had must not hold up the others for ever. */
  forget(): void {
    this.told = undefined;
  }

  /** The next one, if this is the moment. */
  readonly tell = (): void => {
    const isHere = this.home.node.activeInHierarchy && this.isAtHome();
    if (!isHere || this.told !== undefined || !this.waiting.length) return;
    const wait = UIMgr.getInstance().isBusy(this.home) ? LOOK_AGAIN : this.due - engine.now();
    if (wait > 0) {
      this.home.scheduleOnce(this.tell, wait / 1000);
      return;
    }
    const { show, screen } = this.waiting.shift()!;
    this.told = screen;
    show();
    if (screen === undefined) this.tell();
  };
}
