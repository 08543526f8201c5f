import { DEG, type Vec2, v2 } from '@/engine';
import type { HammerDrive } from '../HammerDrive';
import type { Ledge } from './ledges';

/** The climb as somebody with a finger and two eyes has it. */
export interface Climb {
  readonly drive: HammerDrive;
  readonly body: Vec2;
  readonly hop: Vec2;
  readonly speed: number;
  readonly hasHold: boolean;
  /** A sixtieth of a second goes by. */
  step(): void;
  /** What is on its way may arrive. */
  breathe(): Promise<void>;
}

export interface Hand {
  /** Pixels of a finger per step. */
  pace: number;
  /** Seconds before each attempt. */
  thinks: number;
  /** Degrees by which a stroke may miss. */
  misses: number;
}

const RADIUS = 42;
const HAMMER = 18;
/** How far the hammer reaches from the body. */
const REACH = 165;

const { atan2, hypot, cos, sin, max, min, abs } = Math;

/** Climbs ledge after ledge, the way people do: hook it, pull, go around its edge; where that is too far, jump. */
export class Climber {
  /** Seconds at which each ledge was reached for the first time. */
  readonly reached: number[] = [];
  private steps = 0;
  private tries = 0;
  private last = -1;

  constructor(
    private readonly climb: Climb,
    private readonly ledges: readonly Ledge[],
    private readonly hand: Hand,
    private readonly random: () => number,
  ) {}

  get seconds(): number {
    return this.steps / 60;
  }

  /** Whether she got to this ledge in time. */
  async climbTo(goal: number, seconds: number): Promise<boolean> {
    while (this.reached.length <= goal) {
      if (this.seconds > seconds) return false;
      const now = await this.rest();
      if (now < 0) {
        this.flail();
        continue;
      }
      for (let ledge = this.reached.length; ledge <= now; ledge++) this.reached[ledge] = this.seconds;
      this.tries = now === this.last ? this.tries + 1 : 0;
      this.last = now;
      if (now >= goal) break;
      this.wait(this.hand.thinks * (0.6 + 0.8 * this.random()));
      if (this.tries > 5 && this.random() < 0.3) this.flail();
      else this.attempt(now, this.nextFrom(now));
      await this.climb.breathe();
    }
    return true;
  }

  /** The ledge below her, when she has come to rest; on a slide she lets the hammer hang. */
  private async rest(): Promise<number> {
    for (let i = 0, calm = 0; i < 900 && calm < 5; i++) {
      const ledge = this.ledges[this.below()];
      const slides = ledge !== undefined && ledge.right - ledge.left > 600 && this.climb.body.x > ledge.left + 225;
      if (slides) this.steer(-100, 100, 16);
      else if (i > 150) break;
      this.step();
      calm = this.climb.speed < (slides ? 10 : 38) ? calm + 1 : 0;
      if (i % 10 === 0) await this.climb.breathe();
    }
    return this.below();
  }

  private below(): number {
    const { x, y } = this.climb.body;
    let best = -1;
    let least = Number.POSITIVE_INFINITY;
    this.ledges.forEach((ledge, i) => {
      if (x < ledge.left - 30 || x > ledge.right + 30) return;
      const gap = y - RADIUS - ledge.heightAt(min(max(x, ledge.left), ledge.right));
      if (gap > -30 && gap < least) [best, least] = [i, gap];
    });
    return best;
  }

  /** The furthest of the next ledges that can be had from here. */
  private nextFrom(now: number): number {
    const height = this.ledges[now]!.heightAt(this.climb.body.x);
    for (const rise of this.tries % 4 === 3 ? [250] : [165, 250]) {
      for (let next = min(now + 3, this.ledges.length - 1); next > now; next--) {
        const { hold, stand } = this.wayTo(now, next);
        if (hold.y - HAMMER - height <= rise && abs(hold.x - stand) < 130) return next;
      }
    }
    return now + 1;
  }

  /** Where the hammer takes hold of a ledge, and where she stands for it. The way leads around its left end. */
  private wayTo(now: number, next: number): { hold: Vec2; stand: number } {
    const [from, to] = [this.ledges[now]!, this.ledges[next]!];
    const x = to.left + min(38, (to.right - to.left) / 2);
    return {
      hold: v2(x, to.heightAt(x) + HAMMER),
      stand: min(max(to.left - 62, from.left + 8), from.right - 8),
    };
  }

  private attempt(now: number, next: number): void {
    const { climb } = this;
    const { hold, stand } = this.wayTo(now, next);
    if (abs(climb.body.x - stand) > 34) this.walk(stand);
    if (this.below() !== now) return;
    const to = (x: number, y: number) => () => v2(hold.x + x - climb.body.x, hold.y + y - climb.body.y);
    const isAbove = (height: number, side: number) => () =>
      climb.hop.y > hold.y + height && abs(climb.hop.x - hold.x) < side;
    const hasHold = () => climb.hasHold;
    if (hypot(hold.x - climb.body.x, hold.y - climb.body.y) > REACH) {
      const height = min(hold.y + 10, climb.body.y + 262);
      this.go(() => v2(0, 170), 24);
      this.go(
        () => v2(0, -180),
        34,
        () => climb.body.y > height,
        1.6,
      );
      this.go(() => v2(hold.x - 2 - climb.body.x, max(hold.y + 70 - climb.body.y, 60)), 18, isAbove(8, 34), 2);
      this.go(to(10, -40), 20, hasHold, 2);
    } else {
      this.go(to(-4, 50), 30, isAbove(14, 26));
      this.go(to(0, -30), 24, hasHold);
    }
    if (!climb.hasHold) return;
    const { left, right } = this.ledges[next]!;
    const over = min(24, (right - left) / 2 - 46);
    const isOver = () => climb.body.x - hold.x > over && climb.body.y > hold.y - HAMMER + RADIUS - 4;
    this.swing(1, isOver, 100);
    if (isOver()) this.go(() => v2(30, 140), 10);
  }

  /** Along a ledge: the hammer goes down ahead, or pushes from behind. */
  private walk(to: number): void {
    const { climb } = this;
    for (let i = 0; i < 8 && abs(climb.body.x - to) > 26; i++) {
      const from = climb.body.x;
      const side = Math.sign(to - from);
      const gap = abs(to - from);
      if (gap < 90) {
        const place = from + side * (min(gap, 75) + 6);
        this.go(() => v2(-side * 100, 60), 12);
        this.go(
          () => v2(-side * 120, -60),
          16,
          () => climb.hasHold,
        );
        this.go(
          () => v2(climb.hop.x - place, climb.hop.y - climb.body.y - 6),
          30,
          () => (climb.body.x - to) * side > -8,
        );
      } else {
        this.go(
          () => v2(side * 130, 50),
          22,
          () => (climb.hop.x - climb.body.x) * side > 90,
        );
        this.go(
          () => v2(side * 150, -80),
          30,
          () => climb.hasHold && (climb.hop.x - climb.body.x) * side > 60,
        );
        this.swing(side, () => (climb.body.x - to) * side > -16, 45);
      }
      this.go(() => v2(-side * 60, 90), 12);
      this.wait(0.5);
    }
  }

  /** Over the hammer, to this side, while it has hold. The hand leads by less than a quarter turn. */
  private swing(side: number, isDone: () => boolean, steps: number): void {
    const { climb } = this;
    const end = side > 0 ? -115 : 295;
    const ahead = (): Vec2 => {
      let turn = atan2(climb.hop.y - climb.body.y, climb.hop.x - climb.body.x) / DEG;
      if (side < 0 && turn < -60) turn += 360;
      const goal = (side > 0 ? max(turn - 55, end) : min(turn + 55, end)) * DEG;
      return v2(cos(goal) * REACH, sin(goal) * REACH);
    };
    this.go(ahead, steps, () => isDone() || !climb.hasHold);
  }

  /** What people do who are stuck. */
  private flail(): void {
    for (let i = 0; i < 3; i++) {
      const turn = this.random() * 2 * Math.PI;
      this.go(() => v2(cos(turn) * REACH, sin(turn) * REACH), 22);
    }
  }

  /** Leads the hammer to a place beside the body, for so many steps at most. */
  private go(to: () => Vec2, steps: number, isDone = (): boolean => false, hurry = 1): void {
    // Errors of a hand lie around 0, most of them small.
    const miss = (this.random() + this.random() + this.random() - 1.5) * 2 * this.hand.misses;
    for (let i = 0; i < steps; i++) {
      const { x, y } = to();
      this.steer(atan2(y, x) / DEG + miss, min(max(hypot(x, y), 100), 180), this.hand.pace * hurry);
      this.step();
      if (isDone()) return;
    }
  }

  private steer(angle: number, size: number, pace: number): void {
    const { drive } = this.climb;
    const { touchPos: from, touchPos_start: start } = drive;
    const x = start.x + (cos(angle * DEG) * size) / 2 - from.x;
    const y = start.y + (sin(angle * DEG) * size) / 2 - from.y;
    const way = hypot(x, y);
    if (way < 0.5) return;
    const share = min(1, pace / way);
    drive.touchMove(v2(from.x + x * share, from.y + y * share), from);
  }

  private wait(seconds: number): void {
    for (let i = 0; i < seconds * 60; i++) this.step();
  }

  private step(): void {
    this.climb.step();
    this.steps++;
  }
}
