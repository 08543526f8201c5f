import type { Vec2 } from '@/engine';
import { LANE } from '../layout';
import { EvoluCampType } from '../types';
import type { LaneBattle } from './LaneBattle';

const { gateX, gateY, baseHalf, baseTop, baseBottom } = LANE;

function outlineOf(x: number): Vec2[] {
  const [left, right] = [x - baseHalf, x + baseHalf];
  return [
    { x: left, y: baseBottom },
    { x: right, y: baseBottom },
    { x: right, y: baseTop },
    { x: left, y: baseTop },
  ];
}

/** The home of a side. The battle ends when one of them falls. */
export class SideBase {
  hp = 10;
  hpMax = 10;
  /** Lane space, as the outline. */
  gate: Vec2;
  outline: readonly Vec2[];
  /** The battle whose bases these are; it enters itself. */
  lane: LaneBattle | null = null;

  constructor(readonly campType: EvoluCampType) {
    const x = campType === EvoluCampType.OurSide ? -gateX : gateX;
    this.gate = { x, y: gateY };
    this.outline = outlineOf(x);
  }

  /** Where gold bursts out of it: left, right. */
  get leaks(): readonly [Vec2, Vec2] {
    const { x, y } = this.gate;
    return [
      { x: x - 60, y: y + 130 },
      { x: x + 20, y: y + 130 },
    ];
  }

  /** 0 stands for no base. */
  setHp(hp: number): void {
    this.hp = this.hpMax = hp;
    this.lane?.view.baseChanged(this);
  }

  /** Heals a share of the whole, or half as much as there is left. */
  recoveryHp(share?: number): void {
    const healed = share === undefined ? this.hp / 2 : share * this.hpMax;
    this.hp = Math.min(this.hp + healed, this.hpMax);
    this.lane?.view.baseHealed(this);
  }

  isDie(): boolean {
    return this.hp <= 0;
  }

  attacked(damage: number, crit: boolean): void {
    const { lane } = this;
    if (this.hp <= 0 || !lane) return;
    const taken = Math.min(this.hp, lane.damageTo(this, damage));
    lane.attBase(this, taken);
    this.hp -= taken;
    lane.view.baseStruck(this, taken, crit);
    if (this.hp === 0) lane.baseFell(this);
  }
}
