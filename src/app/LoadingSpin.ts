import { Component, type Node } from '@/engine';

/** Turns the wheel of ages, and the light behind it the other way. */
export class LoadingSpin extends Component {
  wheel!: Node;
  rays!: Node;
  /** Degrees per second. */
  speed = 7;

  override update(dt: number): void {
    this.wheel.angle += this.speed * dt;
    this.rays.angle -= 7 * dt;
  }
}
