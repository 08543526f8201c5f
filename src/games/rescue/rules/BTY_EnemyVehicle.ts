import { easing } from '@/engine';
import { Street } from './BTYGameEnumData';
import { STREET } from './layout';
import type { RescueBattle } from './RescueBattle';
import { Target } from './Target';

/** It has lost us the game so far above Amy. */
const REACHED = 130;
/** From this share of its way on it frightens everybody. */
const NEAR = 0.5;
/** Seconds for which it is thrown back. */
const BACK = 1;

/** The van. Each stage that it loses throws it back; when none is left, there is cake. */
export class BTY_EnemyVehicle extends Target {
  readonly size = { w: 230, h: 200 };
  state: 'move' | 'idle' | 'die' = 'move';
  /** Its stage, from 1 on. */
  round = 1;
  maxhp = 0;
  moveSpeed = 0;
  stepback = 0;
  private isDangerous = false;
  /** While it is thrown back: from where, and for how long already. */
  private from = 0;
  private time = 0;

  constructor(battle: RescueBattle, monsterID: number) {
    super(battle, monsterID, STREET.road.x, battle.top);
    this.refreshParam();
  }

  /** How much of its way lies behind it: 0 at the upper edge, 1 at the cake. */
  get nearness(): number {
    const { top } = this.battle;
    return (top - this.y) / (top - STREET.girl.y - REACHED);
  }

  get isNear(): boolean {
    return !this.isBeaten && this.nearness > NEAR;
  }

  /** Of all its stages together, the share that is beaten. */
  get damage(): number {
    const { tables } = this.battle;
    const stages = Array.from({ length: tables.getCarCfgLength() }, (_, i) => tables.getCarByRound(i + 1)!.HpCar);
    const sum = (hps: readonly number[]) => hps.reduce((all, hp) => all + hp, 0);
    return (sum(stages.slice(0, this.round)) - Math.max(0, this.hp)) / sum(stages);
  }

  get isBeaten(): boolean {
    return this.state === 'die';
  }

  /** The next stage; without one the game is won. */
  private refreshParam(): void {
    const row = this.battle.tables.getCarByRound(this.round);
    if (!row) {
      this.state = 'die';
      return;
    }
    this.hp = this.maxhp = row.HpCar;
    this.moveSpeed = row.moveSpeed;
    this.stepback = row.stepback;
  }

  onUpdate(dt: number): void {
    if (this.isBeaten) this.battle.finish(true);
    if (this.state !== 'move') return;
    this.y -= this.moveSpeed * dt;
    if (this.isWithin(0)) this.battle.loseCake();
    else this.warn(this.isWithin(this.battle.tables.getParam(Street.dieWordDistance)));
  }

  private isWithin(extra: number): boolean {
    return this.y < STREET.girl.y + REACHED + extra;
  }

  private warn(isDangerous: boolean): void {
    if (isDangerous === this.isDangerous) return;
    this.isDangerous = isDangerous;
    if (isDangerous) this.battle.girl.doDangerous();
    else this.battle.girl.beIdle();
  }

  /** It flies whether or not the game stands still. */
  flyBack(dt: number): void {
    if (this.state !== 'idle') return;
    this.time = Math.min(BACK, this.time + dt);
    this.y = this.from + this.stepback * easing('sineOut')(this.time / BACK);
    if (this.time === BACK) this.state = 'move';
  }

  protected hurt(): void {
    if (this.hp <= 0) {
      this.round++;
      this.refreshParam();
      if (!this.isBeaten) {
        this.state = 'idle';
        this.from = this.y;
        this.time = 0;
      }
      this.battle.street.carBeaten(this);
      if (this.isBeaten) this.battle.finish(true);
    }
    this.battle.street.carHurt(this);
  }
}
