import { LANE } from '../layout';
import type { LaneBattle } from './LaneBattle';
import { SideBase } from './SideBase';
import { Troop } from './Troop';

/** Pixels per second. */
const SPEED = 560;
/** A shot whose target fell meanwhile hits whoever stands this close to its end. */
const SPLASH = 30;
/** Shots leave and hit a figure at this height. */
const CHEST = 40;

/** A shot on its way. Its flight is sure, only its target may be gone when it arrives. */
export class Bullet {
  readonly from: { readonly x: number; readonly y: number };
  /** Follows the target while it lives. */
  readonly to = { x: 0, y: 0 };
  time = 0;
  readonly duration: number;
  /** The component that shows the shot. */
  look: object | null = null;

  constructor(
    readonly shooter: Troop,
    readonly damage: number,
    readonly target: Troop | SideBase,
    readonly crit: boolean,
  ) {
    this.from = { x: shooter.x + shooter.side * 20, y: shooter.y + CHEST };
    this.aim();
    this.duration = Math.max(Math.hypot(this.to.x - this.from.x, this.to.y - this.from.y) / SPEED, 0.05);
  }

  /** 0 to 1. */
  get progress(): number {
    return Math.min(this.time / this.duration, 1);
  }

  /** True when the shot has arrived. */
  fly(dt: number): boolean {
    this.time += dt;
    this.aim();
    return this.time >= this.duration;
  }

  strike(lane: LaneBattle): void {
    const { target, damage, crit, to } = this;
    if (!target.isDie()) target.attacked(damage, crit);
    else if (target instanceof Troop)
      lane.nearestTo(to.x, to.y - CHEST, SPLASH, target.campType)?.attacked(damage, crit);
  }

  private aim(): void {
    const { target, to } = this;
    if (target instanceof SideBase) {
      to.x = target.gate.x - this.shooter.side * LANE.baseHalf * 0.6;
      to.y = target.gate.y + 2 * CHEST;
    } else if (!target.isDie()) {
      to.x = target.x;
      to.y = target.y + CHEST;
    }
  }
}
