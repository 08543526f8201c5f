import type { Vec2 } from '@/engine';
import type { Area } from '../../shooter/rules/area';
import { ballState } from '../../shooter/rules/heroBalls';
import type { DragonBallRow } from '../BALL_DataMgr';

const SIZE = { w: 120, h: 120 };
const REACH = { x: 150, y: 50 };
/** So near comes the head that takes it, and the ball to the head that has taken it. */
const TOUCH = { x: 50, y: 10 };
const ARRIVED = 30;
const RISE = 100;
const HOMING = 3;
const HEROES = -300;
const PARKED = 5000;

/** A prize on the serpent's way: whoever takes it, with shots or with the head, gets what it does. */
export class Ball {
  x = 0;
  y = PARKED;
  hpNum = 0;
  state = ballState.None;
  private row: DragonBallRow | null = null;
  /** Until it has risen so far, a ball of the serpent doesn't turn. */
  private turn = 0;

  constructor(
    private readonly head: Readonly<Vec2>,
    private readonly speed: number,
    private readonly taken: () => void,
    private readonly arrived: (row: DragonBallRow, taker: ballState) => void,
  ) {}

  /** There is one ball: what it was before is forgotten. */
  initParam(hp: number, row: DragonBallRow, { x, y }: Vec2): void {
    Object.assign(this, { x, y, row, hpNum: Math.floor(hp), state: ballState.None });
  }

  private get waits(): boolean {
    return this.row !== null && this.state === ballState.None;
  }

  checkCollider({ x, y }: Vec2, damage: number, count = 1): boolean {
    if (!this.waits || Math.abs(x - this.x) > REACH.x || Math.abs(y - this.y) > REACH.y) return false;
    this.handleDamage(damage * count);
    return true;
  }

  checkSkillCollider({ x, y, w, h }: Area, damage: number): void {
    const meets = Math.abs(x - this.x) < (w + SIZE.w) / 2 && Math.abs(y - this.y) < (h + SIZE.h) / 2;
    if (this.waits && meets) this.handleDamage(damage);
  }

  private handleDamage(damage: number): void {
    this.hpNum -= Math.floor(damage);
    if (this.hpNum <= 0) this.take(ballState.player);
  }

  private take(taker: ballState): void {
    this.state = taker;
    this.turn = this.y + RISE;
    this.taken();
  }

  update(dt: number): void {
    const way = this.speed * dt;
    if (this.state === ballState.player) {
      this.y -= way;
      if (this.y < HEROES) this.arrive();
    } else if (this.state === ballState.dragon) this.chase(way);
    else if (this.waits && this.isNear(TOUCH)) this.take(ballState.dragon);
  }

  private isNear({ x, y }: Vec2): boolean {
    return Math.abs(this.head.x - this.x) < x && Math.abs(this.head.y - this.y) < y;
  }

  private chase(way: number): void {
    if (this.y < this.turn) {
      this.y += way;
      return;
    }
    this.turn = -PARKED;
    const [dx, dy] = [this.head.x - this.x, this.head.y - this.y];
    const part = Math.min(1, (HOMING * way) / (Math.hypot(dx, dy) || 1));
    this.x += dx * part;
    this.y += dy * part;
    if (this.isNear({ x: ARRIVED, y: ARRIVED })) this.arrive();
  }

  private arrive(): void {
    const taker = this.state;
    this.state = ballState.None;
    this.y = PARKED;
    this.arrived(this.row!, taker);
  }
}
