import { engine } from '@/engine';
import type { Cabinet } from '@/games/claw/rules/Cabinet';
import { HAND } from '@/games/claw/rules/plan';

/** Somebody who waits until the claw hangs over what he wants. */
export interface Skill {
  /** How many of the highest free prizes he chooses from; 0: he just taps. */
  readonly choice: number;
  /** Seconds by which his finger misses the moment; who just taps does so within them. */
  readonly late: number;
}

const REACH = [-105, 275] as const;
/** Where the claw turns back. */
const SWING = [-88, 258] as const;
/** Further apart, nothing lies on top of the other. */
const CLEAR = 40;

const gauss = (): number => Math.sqrt(-2 * Math.log(1 - engine.random())) * Math.cos(2 * Math.PI * engine.random());

export class Aim {
  private goal = 0;
  private late = 0;
  private before: number | null = null;

  constructor(
    private readonly cabinet: Cabinet,
    private readonly skill: Skill,
  ) {}

  /** Whatever pays, lies within reach and has nothing on top of it; the highest first. */
  private get free(): { x: number; y: number }[] {
    const all = this.cabinet.prizes.map(({ kind, body: { x, y } }) => ({ kind, x, y }));
    const isCovered = (one: { x: number; y: number }) =>
      all.some((other) => other !== one && other.y > one.y + 20 && Math.abs(other.x - one.x) < CLEAR);
    return all
      .filter((one) => one.kind !== 'stone' && one.x > REACH[0] && one.x < REACH[1] && !isCovered(one))
      .sort((a, b) => b.y - a.y);
  }

  choose(): void {
    const { choice, late } = this.skill;
    const free = this.free.slice(0, choice);
    const [left, right] = SWING;
    const wanted = free[Math.floor(free.length * engine.random())]?.x ?? left + (right - left) * engine.random();
    this.goal = Math.min(Math.max(wanted, left), right);
    this.late = late * gauss();
    this.before = null;
  }

  /** Whether to tap now. */
  look(dt: number): boolean {
    const x = HAND.x + this.cabinet.claw.pose().x;
    const speed = this.before === null ? 0 : (x - this.before) / dt;
    this.before = x;
    if (!speed) return false;
    const left = (this.goal - x) / speed + this.late;
    return left <= dt / 2 && left > -2 * dt;
  }
}
