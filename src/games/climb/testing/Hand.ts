import type { TouchEvent, Vec2 } from '@/engine';

/** The climb as somebody with a finger and two eyes has it. */
export interface Climb {
  /** The body's middle. */
  readonly body: Vec2;
  /** The hammer, seen from there. */
  readonly hop: Vec2;
  readonly speed: number;
  readonly hasHold: boolean;
  touchStart(touch: TouchEvent): void;
  touchMove(touch: TouchEvent): void;
  touchEnd(touch: TouchEvent): void;
  /** A sixtieth of a second goes by. */
  step(): void;
  /** What is on its way may arrive. */
  breathe(): Promise<void>;
}

export interface Skill {
  /** Seconds until something seen moves the finger. */
  delay: number;
  /** The share of a stroke by which it may miss. */
  miss: number;
}

type Sight = Pick<Climb, 'body' | 'hop' | 'speed' | 'hasHold'>;

const WINDOW = { width: 750, height: 1334, edge: 50 };
/** Pixels per second. */
const FASTEST = 1200;

const { hypot, max, min } = Math;

/** A finger on the window: sees late, moves in strokes, misses a little, and is lifted at the window's edge. */
export class Hand {
  private steps = 0;
  private readonly past: Sight[] = [];
  private finger: Vec2 | null = null;

  constructor(
    private readonly climb: Climb,
    private readonly skill: Skill,
    readonly random: () => number,
  ) {}

  get seconds(): number {
    return this.steps / 60;
  }

  /** What the eyes know by now. */
  get seen(): Sight {
    return this.past[0]!;
  }

  async wait(seconds: number): Promise<void> {
    for (let left = max(1, Math.round(seconds * 60)); left > 0; left--) await this.step();
  }

  /** One stroke. It ends early when the eyes say so. */
  async stroke(x: number, y: number, seconds: number, isDone = (_: Sight): boolean => false): Promise<void> {
    const from = await this.touch(x, y);
    const size = hypot(x, y);
    const steps = Math.ceil(max(seconds, size / FASTEST) * 60);
    const [endX, endY] = [x, y].map((way) => way + this.error() * size * this.skill.miss) as [number, number];
    for (let i = 1; i <= steps && !isDone(this.seen); i++) {
      const t = i / steps;
      const share = t * t * (3 - 2 * t);
      const before = this.finger!;
      this.finger = { x: from.x + endX * share, y: from.y + endY * share };
      this.climb.touchMove(touchAt(this.finger, before));
      await this.step();
    }
  }

  /** Brings the hammer to a place beside the body: looks, moves, looks again. */
  async aim(to: (seen: Sight) => Vec2, seconds: number, near: number, isDone = (_: Sight): boolean => false) {
    const end = this.seconds + seconds;
    for (let last = Number.POSITIVE_INFINITY, stuck = 0; this.seconds < end && !isDone(this.seen); ) {
      const { hop, hasHold } = this.seen;
      const goal = to(this.seen);
      const [x, y] = [goal.x - hop.x, goal.y - hop.y];
      const far = hypot(x, y);
      if (far < near) return;
      stuck = hasHold && far > last - 8 ? stuck + 1 : 0;
      last = far;
      // Straight up it comes off; or she has to come nearer first.
      if (stuck > 1) await (this.random() < 0.6 ? this.stroke(0, 120, 0.2) : this.stroke(-hop.x, 0, 0.3));
      else await this.stroke(x / 2, y / 2, 0.1 + far / 1600, isDone);
      await this.wait(0.12 + 0.08 * this.random());
    }
  }

  /** Around 0, most of them small. */
  private error(): number {
    return this.random() + this.random() + this.random() - 1.5;
  }

  /** Where the finger lies; it is put down anew when the stroke would leave the window. */
  private async touch(x: number, y: number): Promise<Vec2> {
    const { width, height, edge } = WINDOW;
    const isInside = (place: number, size: number) => place > edge && place < size - edge;
    if (this.finger && isInside(this.finger.x + x, width) && isInside(this.finger.y + y, height)) return this.finger;
    if (this.finger) {
      this.climb.touchEnd(touchAt(this.finger));
      await this.wait(0.2);
    }
    this.finger = { x: (width - x) / 2, y: height * 0.4 - y / 2 };
    this.climb.touchStart(touchAt(this.finger));
    await this.wait(0.05);
    return this.finger;
  }

  private async step(): Promise<void> {
    const { climb, past, skill } = this;
    climb.step();
    if (++this.steps % 6 === 0) await climb.breathe();
    past.push({ body: climb.body, hop: climb.hop, speed: climb.speed, hasHold: climb.hasHold });
    past.splice(0, max(0, past.length - 1 - min(skill.delay * 60, this.steps)));
  }
}

const touchAt = ({ x, y }: Vec2, before = { x, y }): TouchEvent =>
  ({ id: 1, x, y, prevX: before.x, prevY: before.y }) as TouchEvent;
