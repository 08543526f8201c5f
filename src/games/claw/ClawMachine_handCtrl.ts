/*
 * Draws the claw from the cabinet's pose on each frame and turns a tap into a grab. The cabinet
 * decides whether a tap counts; if so, the button stays pressed until the machine calls
 * setgrabAble after the rest.
 */
import { type Node, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { showOnly } from '../shared/banner';
import { ClawMachine_MachineCtrl } from './ClawMachine_MachineCtrl';
import { clawSound } from './clawSound';
import { HINGES } from './rules/plan';

enum Look {
  Calm,
  Glad,
  Sorry,
}

/** Seconds for which it looks after what it has lost. */
const SORRY = 0.6;
const SWELL = 1.06;

/** The claw, and the button that lowers it. */
export class ClawMachine_handCtrl extends BaseCtrl {
  /** Beside it stands its pressed look, "button_pressed". */
  grabButton!: Node;
  carriage!: Node;
  /** Its faces, as `Look` counts them. */
  looks!: Node;
  leftFinger!: Node;
  rightFinger!: Node;
  private look = Look.Calm;
  private sorry = 0;

  override start(): void {
    this.grabButton.on('touchend', this.grabFunction, this);
    this.showReady(true);
    showOnly(this.looks, this.look);
  }

  override update(dt: number): void {
    const { cabinet } = ClawMachine_MachineCtrl.instance!;
    const { carriage, leftFinger, rightFinger } = this;
    // The same share as for the prizes, so the hooks and their load move together.
    const { x, y, closed } = cabinet.claw.pose(cabinet.share);
    carriage.setPosition(x, y);
    // 0 at the swinging height and negative below: at y = -385 with top = -80 it is -305.
    const down = y - cabinet.claw.top;
    leftFinger.setPosition(HINGES.left.x + x, HINGES.left.y + down);
    rightFinger.setPosition(HINGES.right.x + x, HINGES.right.y + down);
    leftFinger.angle = closed;
    // The fingers mirror each other, so one closing angle serves both.
    rightFinger.angle = -closed;
    this.sorry -= dt;
    // Sorry goes before Glad, so a loss shows even while something else still hangs in the hooks.
    this.face(this.sorry > 0 ? Look.Sorry : cabinet.isLoaded ? Look.Glad : Look.Calm);
  }

  private face(look: Look): void {
    if (look === this.look) return;
    this.look = look;
    showOnly(this.looks, look);
  }

  lookAfter(): void {
    this.sorry = SORRY;
  }

  grabFunction(): void {
    // A refused tap leaves the button, sound and all as they were.
    if (!ClawMachine_MachineCtrl.instance!.cabinet.grab()) return;
    clawSound('motor');
    SdkMgr.getInstance().shark();
    this.showReady(false);
  }

  /** The claw has rested. */
  setgrabAble(): void {
    this.showReady(true);
    clawSound('ready');
    const { grabButton } = this;
    stopTweens(grabButton);
    // The set brings back the plain size in case an earlier swell was stopped halfway.
    tween(grabButton).set({ scale: 1 }).to(0.12, { scale: SWELL }).to(0.16, { scale: 1 }).start();
  }

  private showReady(isReady: boolean): void {
    this.grabButton.active = isReady;
    // Just one of the two looks is active at a time.
    this.grabButton.parent!.getChildByName('button_pressed')!.active = !isReady;
  }
}
