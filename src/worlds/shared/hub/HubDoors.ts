import { type Node, stopTweens, tween } from '@/engine';
import { TweenMgr } from '@/framework';

/** A button of the home tab that leads somewhere. */
export interface Door {
  readonly button: Node;
  /** By default always. */
  isOpen?(): boolean;
  /** Something waits there that costs nothing. */
  hasNews?(): boolean;
}

/** More red dots at a time say nothing: the next one comes when one goes. */
const MOST_DOTS = 3;

/** Buttons appear one after the other, when what they lead to opens. Where something waits they have a red dot. */
export class HubDoors {
  /** Those with a red dot. */
  calling: Node[] = [];
  private readonly doors: Door[] = [];
  private isFirst = true;

  add(door: Door): void {
    this.doors.push(door);
    const red = door.button.getChildByName('red');
    if (red) TweenMgr.getInstance().playHeartAni(red);
  }

  update(): void {
    for (const { button, isOpen } of this.doors) {
      const wasShown = button.active;
      button.active = isOpen?.() ?? true;
      if (!this.isFirst && button.active && !wasShown) appear(button);
    }
    this.isFirst = false;
  }

  /** Who was added first goes first. */
  light(): void {
    this.calling = this.doors
      .filter(({ button, hasNews }) => button.active && hasNews?.())
      .map(({ button }) => button)
      .slice(0, MOST_DOTS);
    for (const { button } of this.doors) {
      const red = button.getChildByName('red');
      if (red) red.active = this.calling.includes(button);
    }
  }
}

function appear(button: Node): void {
  stopTweens(button);
  tween(button).set({ scale: 0 }).delay(0.4).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
}
