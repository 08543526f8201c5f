/*
 * Moves a chest over the table step by step, lets bullets wear down its hit points, and asks the
 * battle for a page of cards once they are gone. `update` moves it before `meet` tries the
 * battle's shots. Flying off on the left and breaking both end in `leave`, but only breaking gives
 * cards.
 */
import { engine } from '@/engine';
import { numbersOf } from '../../shooter/rules/Mates';
import type { Shot } from '../../shooter/rules/Shot';
import type { FlyBoxRow } from '../HUGE_DataMgr';
import type { BossBattle } from './BossBattle';
import { NEWCOMER } from './heroOrder';
import { TABLE } from './layout';
import { drawNewcomer, poolsOf } from './pools';

const SPEED = 35;
const WIDTH = 100;
const FLOAT = { height: 80, rounds: 0.3 };
/** A bullet so near hits it. */
const REACH = 50;

/** A chest with wings: it floats to the right edge and back, and is gone if nobody opens it. */
export class HUGE_FlyBoxCtrl {
  x: number = TABLE.box.x;
  y: number = TABLE.box.y;
  hp: number;
  isGone = false;
  movingRight = true;
  /** The hero who looks out of it, and would like to join. */
  readonly guest: number | undefined;
  private elapsedTime = 0;

  constructor(
    private readonly battle: BossBattle,
    private readonly row: FlyBoxRow,
  ) {
    this.hp = row.dragonBallHp;
    if (numbersOf(row.FlyBox).includes(NEWCOMER.pool)) this.guest = drawNewcomer(battle);
  }

  update(dt: number): void {
    const edge = engine.view.width / 2;
    this.elapsedTime += dt;
    this.x += this.movingRight ? SPEED * dt : -SPEED * dt;
    this.y = TABLE.box.y + FLOAT.height * Math.sin(2 * Math.PI * FLOAT.rounds * this.elapsedTime);
    // With a view 750 wide the edge is 375: it turns back beyond 275 and leaves below -475, so its
    // start at -450 doesn't count as leaving.
    if (this.x > edge - WIDTH) this.movingRight = false;
    else if (!this.movingRight && this.x < -edge - WIDTH) this.leave();
    // Asking `isGone` before each shot keeps a chest that has just left or broken from using up
    // more bullets or giving its cards twice.
    for (const shot of this.battle.shots) if (!this.isGone) this.meet(shot);
  }

  private meet(shot: Shot): void {
    if (shot.isGone || Math.abs(shot.x - this.x) >= REACH || Math.abs(shot.y - this.y) >= REACH) return;
    const { damage, isCrit } = shot.hit();
    const { view, feast, heroes } = this.battle;
    shot.isGone = true;
    view.hit(shot.x, shot.y);
    view.hurt(Math.floor(damage), shot.x, shot.y, isCrit, true);
    this.hp -= damage;
    feast.boxHurt(this);
    if (this.hp > 0) return;
    this.leave();
    this.battle.setThreeBuffPage(
      poolsOf(
        this.row.FlyBox,
        this.row,
        heroes.map(({ id }) => id),
      ),
      this.guest,
    );
  }

  private leave(): void {
    this.isGone = true;
    this.battle.feast.boxGone(this);
  }
}
