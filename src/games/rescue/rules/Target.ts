import { type Area, meet } from '../../shooter/rules/area';
import type { HitRoll, Shot } from '../../shooter/rules/Shot';
import type { RescueBattle } from './RescueBattle';

/** A bullet hits what is so near to it. */
const REACH = { x: 150, y: 50 };

/** Whatever can be shot at on the street. */
export abstract class Target {
  hp = 0;
  abstract readonly size: { readonly w: number; readonly h: number };
  abstract readonly isBeaten: boolean;

  constructor(
    protected readonly battle: RescueBattle,
    readonly monsterID: number,
    readonly x: number,
    public y: number,
  ) {}

  /** Its hit points have changed. */
  protected abstract hurt(): void;

  /** Nothing is hit twice in a row by the same shot. */
  checkCollider({ x, y, lastAttackID }: Shot, { damage, isCrit }: HitRoll): boolean {
    if (this.isBeaten || lastAttackID === this.monsterID) return false;
    if (Math.abs(x - this.x) > REACH.x || Math.abs(y - this.y) > REACH.y) return false;
    this.handleDamage(damage, x, y, isCrit);
    return true;
  }

  checkSkillCollider(area: Area, damage: number): void {
    if (!this.isBeaten && meet(area, { x: this.x, y: this.y, ...this.size }))
      this.handleDamage(damage, this.x, this.y, false);
  }

  private handleDamage(damage: number, x: number, y: number, crit: boolean): void {
    this.hp -= damage;
    this.battle.view.hurt(damage, x, y, crit, false);
    this.hurt();
  }
}
