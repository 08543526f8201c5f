import { engine } from '@/engine';
import type { Hero } from './Hero';

const RANGE = 2000;
const STEP = 30;

/** Where the bullets of a volley stand beside the muzzle, from the right. Even volleys lie 5 px left of it. */
export function volley(count: number): number[] {
  const first = STEP * Math.floor(count / 2) - (count % 2 ? 0 : 20);
  return Array.from({ length: count }, (_, i) => first - STEP * i);
}

/** What came of one look for a target. */
export interface HitRoll {
  damage: number;
  isCrit: boolean;
}

/** A bullet on its way up, or a whole volley that flies as one. */
export class Shot {
  readonly damage: number;
  readonly critChance: number;
  readonly critMultiplier: number;
  penetrate: number;
  readonly flySpeed: number;
  range = RANGE;
  /** What was hit last isn't hit again. */
  lastAttackID = -1;
  isGone = false;

  constructor(
    readonly hero: Hero,
    public x: number,
    public y: number,
    /** Pixels before it looks for targets; null: it never does. */
    private climb: number | null,
    /** Of the bullets that it carries. */
    readonly offsets: readonly number[] = [0],
  ) {
    const { attackPower, critChance, critMultiplier, penetrate, flySpeed } = hero;
    this.damage = attackPower;
    this.critChance = critChance;
    this.critMultiplier = critMultiplier;
    this.penetrate = penetrate;
    this.flySpeed = flySpeed;
  }

  /** Bullets that it stands for. */
  get count(): number {
    return this.offsets.length;
  }

  update(dt: number): void {
    if (this.isGone) return;
    const way = this.flySpeed * dt * 100;
    this.y += way;
    this.range -= way;
    if (this.range <= 0) this.isGone = true;
    if (this.climb === null) return;
    this.climb -= way;
    if (this.climb <= 0) this.look();
  }

  hit(): HitRoll {
    const damage = engine.random() < this.critChance ? this.damage * this.critMultiplier : this.damage;
    return { damage, isCrit: damage > this.damage };
  }

  private look(): void {
    const { battle } = this.hero;
    const target = battle.checkCollider(this, this.hit());
    if (target < 0) return;
    battle.view.hit(this.x, this.y);
    this.lastAttackID = target;
    if (--this.penetrate < 0) this.isGone = true;
  }
}
