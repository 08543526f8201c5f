import { engine } from '@/engine';
import type { Cabinet, Prize } from '@/games/claw/rules/Cabinet';
import { HAND } from '@/games/claw/rules/plan';

/** Somebody who waits until the claw hangs over what he wants. */
export interface Skill {
  /** How many of the best prizes that answer the claw he chooses from; 0: he just taps. */
  readonly choice: number;
  /** Seconds by which his finger misses the moment; who just taps does so within them. */
  readonly late: number;
  /** Share of his taps for which he doesn't look. */
  readonly blind?: number;
  /** Which toys are worth more. */
  readonly knows?: boolean;
}

/** Where the claw turns back. */
const SWING = [-88, 258] as const;

const HEAVY = 3;
/** A gift among the toys. */
const BOX = 1.5;

const gauss = (): number => Math.sqrt(-2 * Math.log(1 - engine.random())) * Math.cos(2 * Math.PI * engine.random());

export class Aim {
  private goal = 0;
  private late = 0;
  private before: number | null = null;

  constructor(
    private readonly cabinet: Cabinet,
    private readonly skill: Skill,
  ) {}

  /** Whatever the claw would bring up: the highest first, or for somebody who knows toys the strongest. */
  private get free(): { x: number }[] {
    const { cabinet, skill } = this;
    const worth = ({ kind, itemType, itemAge, body }: Prize): number =>
      skill.knows ? (kind === 'role' ? itemAge + 2 * Number(itemType === HEAVY) : BOX) : body.y;
    return cabinet.prizes
      .filter((prize) => cabinet.under(prize.body.x) === prize)
      .sort((a, b) => worth(b) - worth(a))
      .map(({ body: { x } }) => ({ x }));
  }

  choose(): void {
    const { choice, late, blind = 0 } = this.skill;
    const free = engine.random() < blind ? [] : this.free.slice(0, choice);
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
