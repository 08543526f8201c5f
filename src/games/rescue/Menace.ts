import { type Node, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import type { BTY_EnemyVehicle } from './rules/BTY_EnemyVehicle';

/** From this share of the van's way on it is a matter of seconds. */
const CLOSE = 0.75;
/** Seconds between two roars of its engine. */
const ROARS = { near: 2.2, close: 1.1 };
/** Degrees by which the cake trembles when the van is half-way, and when it is there. */
const TREMBLES = { from: 1, to: 5, speed: 55 };

/** The van frightens everybody from half-way on: lamps, engine, a cake that trembles, and at last an alarm. */
export class Menace extends BaseCtrl {
  lights!: Node;
  cake!: Node;
  onAlarm: () => void = () => {};
  private time = 0;
  private wait = 0;

  /** Time in which the van moves. */
  step(car: BTY_EnemyVehicle, dt: number): void {
    const { isNear, nearness } = car;
    if (isNear !== this.lights.active) this.light(isNear);
    if (!dt) return;
    this.time += dt;
    this.wait -= dt;
    if (!isNear) return;
    const { from, to, speed } = TREMBLES;
    this.cake.angle = (from + (to - from) * (2 * nearness - 1)) * Math.sin(speed * this.time);
    if (this.wait <= 0) this.roar(nearness > CLOSE);
  }

  private light(isOn: boolean): void {
    const { lights } = this;
    lights.active = isOn;
    this.cake.angle = 0;
    if (isOn)
      tween(lights).set({ opacity: 255 }).delay(0.1).set({ opacity: 0 }).delay(0.1).set({ opacity: 255 }).start();
  }

  private roar(isClose: boolean): void {
    this.wait = isClose ? ROARS.close : ROARS.near;
    AudioMgr.getInstance().playEffectFree(isClose ? 'engineClose' : 'engine');
    if (isClose) this.onAlarm();
  }
}
