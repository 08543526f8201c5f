import { EvoluParameter } from '@/player';
import { type BossStats, EvoluTroopStateType } from '../types';
import type { SideBase } from './SideBase';
import { Troop } from './Troop';

const SPEED = 0.15;
/** A boss takes its time. */
const WIND_UP = 0.55;

/** Big and slow; one blow hits several. */
export class TroopBoss extends Troop {
  declare readonly cfg: BossStats;
  override attackConstTime = WIND_UP;
  override topY = 0;
  attMaxNum = EvoluParameter.BossAttackMax;

  /** Looks up from time to time whether there is still somebody to hit. */
  override doMove(dt: number, recheck = false): void {
    const isSwinging = this.state === EvoluTroopStateType.AttackIng && !this.isFrozen;
    if (recheck && isSwinging && !this.hasVictim()) this.doAttackAniStop();
    super.doMove(dt, recheck);
  }

  protected override march(dt: number): void {
    const { lane } = this;
    const base = lane.getBase(this);
    const target = this.exposed(lane.getNextTroop(this), base);
    const isInReach = target
      ? Math.abs(target.x - this.x) <= this.reach + target.body - 10
      : base !== null && this.isNear(base, this.reach);
    if (isInReach) this.doAttackAni();
    else this.walk(dt * SPEED, target, base, 2);
  }

  protected override isSheltered(target: Troop, base: SideBase): boolean {
    return Math.abs(target.x - base.gate.x) < EvoluParameter.RoleOutDistance;
  }

  /** Hits the first ones of the other side's list that are in reach, and the base as if it were one of them. */
  override doAttack(): void {
    if (!this.beginBlow()) return;
    const { lane } = this;
    const crit = this.rollCritical();
    const damage = this.damageOf(crit);
    const base = lane.getBase(this);
    let hits = 0;
    for (const troop of [...lane.opponentsOf(this)]) {
      if (hits === this.attMaxNum) return;
      if (troop.isDie() || (base && this.isSheltered(troop, base))) continue;
      if (Math.abs(troop.x - this.x) > this.reach + troop.body) continue;
      troop.attacked(damage, crit);
      hits++;
    }
    if (base && hits < this.attMaxNum && this.isNear(base, this.reach)) base.attacked(damage, crit);
  }

  private hasVictim(): boolean {
    const next = this.lane.getNextTroop(this);
    return (next !== null && this.reaches(next)) || this.lane.getBase(this) !== null;
  }
}
