import { type Vec2, v2 } from '@/engine';
import type { Hand } from './Hand';
import type { Ledge } from './ledges';

const RADIUS = 42;
const HAMMER = 18;
/** How far the hammer reaches from the body. */
const REACH = 168;
/** So much higher or further right is still the next hold but one. */
const BOLD = { rise: 150, gap: 70 };

const { abs, cos, hypot, max, min, sign, sin, PI } = Math;

/** Climbs ledge after ledge, the way people learn it in the first minute: hook it, pull, go around its left end. */
export class Climber {
  /** Seconds at which each ledge was reached for the first time. */
  readonly reached: number[] = [];

  constructor(
    private readonly hand: Hand,
    private readonly ledges: readonly Ledge[],
    /** Seconds of thinking before each attempt. */
    private readonly thinks: number,
  ) {}

  /** Whether she got to this ledge in time. */
  async climbTo(goal: number, seconds: number): Promise<boolean> {
    const { hand, ledges, reached } = this;
    await hand.wait(0.3);
    for (let last = -1, fails = 0; hand.seconds < seconds; ) {
      await this.rest();
      const now = this.below();
      if (now < 0) {
        await this.flail();
        continue;
      }
      while (reached.length <= now) reached.push(hand.seconds);
      if (now >= goal) return true;
      fails = now === last ? fails + 1 : 0;
      last = now;
      await hand.wait(this.thinks * (0.5 + hand.random()));
      if (fails % 5 === 4) for (let i = 0; i < 3; i++) await this.flail();
      const next = fails % 3 === 2 && this.isNear(now, now + 2) ? now + 2 : now + 1;
      await this.attempt(ledges[now]!, ledges[next]!, fails % 2 ? 24 : 50);
    }
    return false;
  }

  /** With the hammer in the air she lies down on whatever is below. */
  private async rest(): Promise<void> {
    const { hand } = this;
    await hand.aim(({ hop }) => v2(hop.x > 0 ? 30 : -30, 140), 0.7, 45);
    await hand.wait(0.15);
    for (let i = 0; i < 150 && hand.seen.speed > 30; i++) await hand.wait(1 / 60);
  }

  private below(): number {
    const { x, y } = this.hand.seen.body;
    let best = -1;
    let least = Number.POSITIVE_INFINITY;
    this.ledges.forEach(({ left, right, heightAt }, i) => {
      if (x < left - 30 || x > right + 30) return;
      const gap = y - RADIUS - heightAt(min(max(x, left), right));
      if (gap > -30 && gap < least) [best, least] = [i, gap];
    });
    return best;
  }

  private isNear(now: number, next: number): boolean {
    const [from, to] = [this.ledges[now]!, this.ledges[next]];
    if (!to || to.left < from.left) return false;
    return to.heightAt(to.left + 30) - from.heightAt(from.right) < BOLD.rise && to.left - from.right < BOLD.gap;
  }

  private async attempt(from: Ledge, to: Ledge, patience: number): Promise<void> {
    const { hand } = this;
    // Around the end that stands out; on a switchback that is the right one.
    const side = to.left - from.left > 40 ? 1 : -1;
    const end = side > 0 ? to.left : to.right;
    const x = end + side * min(32, (to.right - to.left) / 2);
    const hold = v2(x, to.heightAt(x) + HAMMER);
    const at = (ahead: number, up: number) => () =>
      v2(hold.x + side * ahead - hand.seen.body.x, hold.y + up - hand.seen.body.y);
    const isOver = () => side * (hand.seen.body.x - hold.x) > 12;

    await this.walk(max(from.left + 6, min(end - side * 48, from.right - 6)), patience);
    const { body } = hand.seen;
    if (hypot(hold.x - body.x, hold.y - body.y) > REACH) await this.jump(hold, at(5, 10));
    else {
      const free = side * min(side * end - 34, side * body.x + 20);
      await hand.aim(() => v2(free - hand.seen.body.x, hold.y + 45 - hand.seen.body.y), 0.9, 28);
      await hand.aim(at(4, 26), 0.9, 18);
    }
    await hand.stroke(0, -40, 0.2, ({ hasHold }) => hasHold);
    await hand.wait(0.1);
    if (!hand.seen.hasHold) return;
    // Up, and over it: the hammer stays.
    await hand.stroke(side * 6, -60, 0.3);
    await hand.wait(0.15);
    await hand.stroke(side * -45, -45, 0.3, isOver);
    await hand.wait(0.25);
    for (let i = 0; i < 3 && hand.seen.hasHold && !isOver(); i++) {
      await hand.stroke(side * -40, -4, 0.25, isOver);
      await hand.wait(0.22);
    }
  }

  /** Stands up on the hammer, hops, and catches the hold in flight. */
  private async jump(hold: Vec2, at: () => Vec2): Promise<void> {
    const { hand } = this;
    await hand.aim(() => v2(0, -100), 0.7, 25);
    await hand.stroke(0, -50, 0.25);
    await hand.wait(0.2);
    await hand.stroke(0, -70, 0.08);
    await hand.wait(0.05);
    await hand.stroke((hold.x - hand.seen.body.x) / 2, 130, 0.16);
    await hand.aim(at, 0.8, 20, ({ hasHold, hop }) => hasHold && hop.y > 0);
  }

  /** Sets the hammer down behind her and pushes. */
  private async walk(to: number, patience: number): Promise<void> {
    const { hand } = this;
    for (let i = 0; i < 3 && abs(to - hand.seen.body.x) > patience; i++) {
      const gap = to - hand.seen.body.x;
      const back = -sign(gap);
      await hand.aim(() => v2(back * 75, 40), 0.8, 25);
      await hand.aim(
        () => v2(back * 75, -30),
        0.8,
        20,
        ({ hasHold }) => hasHold,
      );
      await hand.stroke(back * min(abs(gap) * 0.35, 60), -12, 0.3);
      await hand.wait(0.25);
      await this.rest();
    }
  }

  /** What people do who are stuck. */
  private async flail(): Promise<void> {
    const turn = this.hand.random() * 2 * PI;
    await this.hand.stroke(cos(turn) * 150, sin(turn) * 150, 0.3);
    await this.hand.wait(0.2);
  }
}
