/*
 * Turns one finger into a direction for the role. The touch that begins sets the centre, its moves
 * give an angle measured from there, and its end stops the role. `RoleCtrl` must have loaded
 * first, because `onLoad` fetches its instance.
 */
import type { Node, TouchEvent, Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { RoleCtrl } from './RoleCtrl';

/** The joystick comes to wherever the finger goes down. */
export class WalkCtrl extends BaseCtrl {
  corona!: Node;
  handle!: Node;
  /** Gone with the first touch. */
  invitation: Node | null = null;
  roleContrl!: RoleCtrl;
  /** Where the finger went down. */
  startPositon: Vec2 = { x: 0, y: 0 };
  private finger: number | null = null;

  override onLoad(): void {
    this.roleContrl = RoleCtrl.getInstance();
    this.corona.active = false;
    this.node.steers = true;
    this.node.on('touchstart', this.begin, this);
    this.node.on('touchmove', this.move, this);
    this.node.on('touchend', this.end, this);
    this.node.on('touchcancel', this.end, this);
  }

  private begin(event: TouchEvent): void {
    // The first finger keeps the joystick; a second one is ignored until it lifts.
    if (this.finger !== null) return;
    if (this.invitation) this.invitation.active = false;
    this.finger = event.id;
    this.startPositon = { x: event.x, y: event.y };
    this.corona.setPosition(this.node.toLocal(this.startPositon));
    this.handle.setPosition(0, 0);
    this.corona.active = true;
  }

  private move({ id, x, y }: TouchEvent): void {
    if (id !== this.finger) return;
    const dx = x - this.startPositon.x;
    const dy = y - this.startPositon.y;
    const angle = Math.atan2(dy, dx);
    // The handle stays inside the ring: with widths of 200 and 80 it goes at most 60 from the
    // centre, however far the finger is.
    const far = Math.min(Math.hypot(dx, dy), (this.corona.width - this.handle.width) / 2);
    this.handle.setPosition(far * Math.cos(angle), far * Math.sin(angle));
    this.roleContrl.goBack(dx);
    this.roleContrl.moveHero((angle * 180) / Math.PI);
  }

  private end({ id }: TouchEvent): void {
    // Another finger's lifting must not stop the walk.
    if (id !== this.finger) return;
    this.finger = null;
    this.corona.active = false;
    this.roleContrl.moveHero(null);
  }
}
