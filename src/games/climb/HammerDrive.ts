import { type Vec2, v2 } from '@/engine';

const { hypot, acos, atan2, PI } = Math;
const DEG = PI / 180;

/** From the finger's travel to the drag vector. */
const MOUSE = 2;
const MOST_PULL = 200_000;
const PUSH = 20_000;
const LEAST_PUSH = 90_000;
const MOST_PUSH = 120_000;
/** A finger pushes when it moves along the handle, give or take so many degrees. */
const PUSH_ANGLE = 5;
/** So many steps after its last move a finger no longer pushes. */
const STROKE = 15;
/** Gravity while the hammer finds no hold. */
const FALL = 12;
/** In each step the hammer looks this share of its way ahead. */
const SHARE = 0.2;
/** A hammer that has hold rests until its next step leads up by more than this. */
const LIFT = 5;

const minus = (a: Vec2, b: Vec2): Vec2 => v2(a.x - b.x, a.y - b.y);
const times = ({ x, y }: Vec2, factor: number): Vec2 => v2(x * factor, y * factor);

/** As long as asked for; nothing stays nothing. */
function sized(vector: Vec2, size: number): Vec2 {
  const now = hypot(vector.x, vector.y);
  return now ? times(vector, size / now) : v2();
}

/** In degrees; to or from nothing there is no angle. */
function angleBetween(a: Vec2, b: Vec2): number {
  const cos = (a.x * b.x + a.y * b.y) / (hypot(a.x, a.y) * hypot(b.x, b.y));
  return acos(Math.min(cos, 1)) / DEG;
}

/**
 * What finger, hammer and body make of each other, one step of the physics after the other. The finger's places are in
 * the window; the hammer is seen from the body.
 */
export class HammerDrive {
  /** Shortest and longest drag vector. */
  minGround = 100;
  maxGround = 180;
  /** Gravity while the hammer has hold. */
  playerGs = 1;
  /** How hard the body is pulled. */
  forcePlayer = 200;
  /** How fast the hammer goes to where it shall be. */
  rateHop = 35;

  touchPos_start = v2();
  touchPos = v2();
  lastTouchPos = v2();
  isMove = true;
  /** Where the finger is by now, and how far the steps have followed it. */
  private finger = v2();
  private followed = v2();
  private hasMoved = false;
  /** Steps since it last moved. */
  private still = 0;
  /** A finger that only rests on the window changes nothing. */
  private isResting = false;

  /** Where the hammer shall be. */
  drag = v2();
  /** What the last step asked for. */
  force: Vec2 | null = null;
  gravityScale = FALL;
  hopVelocity = v2();
  hopAngle = -90;

  /** Before the first touch the hammer hangs straight down. */
  reset(middle: Vec2): void {
    this.touchPos_start = v2(middle.x, middle.y);
    this.touchPos = v2(middle.x, middle.y - 10);
    this.lastTouchPos = v2();
  }

  touchStart(place: Vec2, hop: Vec2): void {
    this.touchPos_start = minus(place, hop);
    this.isMove = this.isResting = true;
    this.hasMoved = false;
  }

  touchMove(place: Vec2, previous: Vec2): void {
    this.isMove = true;
    if (!this.hasMoved) this.followed = v2(previous.x, previous.y);
    this.finger = v2(place.x, place.y);
    this.hasMoved = true;
  }

  touchEnd(): void {
    this.isMove = false;
  }

  /** One step; `left` of them, with this one, belong to the drawn frame and share the finger's way. */
  step(hop: Vec2, hasSupport: boolean, left = 1): void {
    this.follow(left);
    if (!this.isResting) this.pullDrag();
    this.force = hasSupport ? this.forceOn(hop) : null;
    this.gravityScale = hasSupport ? this.playerGs : FALL;
    const ahead = times(minus(this.drag, hop), SHARE);
    this.hopVelocity = hasSupport && ahead.y <= LIFT ? v2() : times(ahead, this.rateHop);
    this.hopAngle = atan2(hop.y, hop.x) / DEG;
  }

  private follow(left: number): void {
    this.still++;
    if (!this.hasMoved) return;
    this.still = 0;
    const { finger, followed } = this;
    this.lastTouchPos = followed;
    this.touchPos = v2(followed.x + (finger.x - followed.x) / left, followed.y + (finger.y - followed.y) / left);
    this.followed = this.touchPos;
    this.hasMoved = left > 1;
    this.isResting = false;
  }

  private pullDrag(): void {
    const { minGround, maxGround, touchPos_start: start } = this;
    let drag = times(minus(this.touchPos, start), MOUSE);
    const size = hypot(drag.x, drag.y);
    if (size > maxGround) {
      // It stops short of the finger: beyond it the hammer would turn round.
      const follow = sized(drag, Math.min(size - maxGround, size / MOUSE - 1));
      this.touchPos_start = v2(start.x + follow.x, start.y + follow.y);
      drag = sized(drag, maxGround);
    } else if (size < minGround) drag = sized(drag, minGround);
    this.drag = drag;
  }

  private forceOn(hop: Vec2): Vec2 | null {
    const { drag, isMove, hopAngle } = this;
    const move = minus(this.touchPos, this.lastTouchPos);
    if (this.still < STROKE && angleBetween(move, hop) <= PUSH_ANGLE) {
      const size = Math.min(Math.max(PUSH * hypot(move.x, move.y), LEAST_PUSH), MOST_PUSH);
      return isMove ? sized(move, -size) : null;
    }
    const isHeld = isMove || (hopAngle > -120 && hopAngle < -60);
    const pull = times(minus(hop, drag), isHeld ? this.forcePlayer : 1);
    return hypot(pull.x, pull.y) > MOST_PULL ? sized(pull, MOST_PULL) : pull;
  }
}
