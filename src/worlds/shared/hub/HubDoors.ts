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

/** Buttons appear one after the other, when what they lead to opens, and have a red dot as long as something waits. */
export class HubDoors {
  private readonly doors: Door[] = [];
  private isFirst = true;

  add(door: Door): void {
    this.doors.push(door);
    const red = door.button.getChildByName('red');
    if (red) TweenMgr.getInstance().playHeartAni(red);
  }

  update(): void {
    for (const { button, isOpen, hasNews } of this.doors) {
      const wasShown = button.active;
      button.active = isOpen?.() ?? true;
      const red = button.getChildByName('red');
      if (red) red.active = hasNews?.() ?? false;
      if (!this.isFirst && button.active && !wasShown) appear(button);
    }
    this.isFirst = false;
  }
}

function appear(button: Node): void {
  stopTweens(button);
  tween(button).set({ scale: 0 }).delay(0.4).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
}
