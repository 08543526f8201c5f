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

/** Buttons appear one after the other, when what they lead to opens. Where something waits they have a red dot. */
export class HubDoors {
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

  /** So many red dots at most; who was added first goes first. */
  light(room: number): void {
    let left = room;
    for (const { button, hasNews } of this.doors) {
      const red = button.getChildByName('red');
      if (!red) continue;
      red.active = left > 0 && button.active && !!hasNews?.();
      if (red.active) left--;
    }
  }
}

function appear(button: Node): void {
  stopTweens(button);
  tween(button).set({ scale: 0 }).delay(0.4).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
}
