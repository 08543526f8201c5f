import { hit } from '@/engine';
import { EvoluParameter } from '@/player';
import {
  AttributeDrugType,
  EvoluCampType,
  EvoluGameModel,
  EvoluTroopBuffStateType,
  EvoluTroopStateType,
  type EvolutionTroopItem,
  type TroopStats,
  type VentrelGearTape,
} from '../types';
import type { LaneBattle } from './LaneBattle';
import type { SideBase } from './SideBase';

const { Move, AttackIng, AttackAfter, Die } = EvoluTroopStateType;
const { Back, Freeze, Powerful, Sentiment, Trick } = EvoluTroopBuffStateType;

/** Seconds from the start of an attack to its blow, by soldier id. */
const WIND_UP = [
  0.62, 0.62, 0.72, 0.69, 0.95, 0.45, 0.55, 0.27, 0.45, 0.45, 0.38, 1.18, 0.48, 0.35, 0.48, 0.42, 0.52, 1.08,
];
const OTHER_WIND_UP = 0.35;
/** Seconds from the blow to the end of the attack. */
export const FOLLOW_THROUGH = 0.35;
/** Seconds that a beaten unit lies before it is gone. */
const DYING = 0.8;
/** Stands still after it was pushed back. */
const DAZED = 0.2;
/** From here on a unit walks towards the height of what it goes for. */
const NEAR = 400;
const DECOY_SPEED = 1.5;
/** Distance at which units without anything to go for wait before the enemy's gate. */
const WAITING_ROOM = 70;
const LANDING = { from: 430, to: 460 };

export interface Buff {
  readonly type: EvoluTroopBuffStateType;
  readonly value: number;
}

/** Everything a soldier or an enemy does on the lane. It moves when the battle tells it to, and asks the battle for all else. */
export class Troop {
  state = Move;
  /** Lane space. */
  x = 0;
  y = 0;
  hp: number;
  hpMax: number;
  attack: number;
  critical: number;
  dodge: number;
  reach: number;
  body: number;
  /** Heights of the two circles over the unit's place; only debugging moves them. */
  reachY = 0;
  bodyY = 0;
  /** Seconds to the blow, then to the end of the attack. */
  attackTime = 0;
  attackConstTime: number;
  /** How far below its first line the unit likes to walk, and how far from there it has come. */
  topY: number;
  moveY = 0;
  targetTroop: Troop | null = null;
  keepTime = 0;
  backLen = 0;
  isFrozen = false;
  /** Attacks begun, by which a picture knows a new one. */
  swings = 0;
  /** A big soldier. */
  scale = 1;
  /** Stands in front of something that it can't pass. */
  isWaiting = false;
  /** The component that shows the unit. */
  look: object | null = null;

  /** The opponent that was chosen last, and for how many more frames the choice holds. */
  foe: Troop | null = null;
  foeFrames = 0;

  protected buffs: Buff[] = [];
  private rage = 0;
  private dying = 0;
  private tape: VentrelGearTape | null = null;
  /** 0 falls onto the belt, 1 rides, 2 drops to the lane. */
  private dropState = 0;
  private vx = 0;
  private vy = 0;

  constructor(
    protected readonly lane: LaneBattle,
    readonly cfg: TroopStats,
    readonly campType: EvoluCampType,
    readonly waveTroopData: EvolutionTroopItem | null = null,
  ) {
    this.hp = this.hpMax = cfg.hp;
    this.attack = cfg.attack;
    this.critical = cfg.critical ?? 0;
    this.dodge = cfg.dodge ?? 0;
    this.reach = cfg.shape.reach;
    this.body = cfg.shape.body;
    this.attackConstTime = WIND_UP[cfg.id - 1] ?? OTHER_WIND_UP;
    this.topY = Math.floor(lane.random() * 59) - 60;
  }

  /** 1 walks to the right, -1 to the left. */
  get side(): number {
    return this.campType === EvoluCampType.OurSide ? 1 : -1;
  }

  isDie(): boolean {
    return this.state === Die || this.hp <= 0;
  }

  getCamptype(): EvoluCampType {
    return this.campType;
  }

  getCfgId(): number {
    return this.cfg.id;
  }

  getAttack(): number {
    return this.attack * (1 + this.rage);
  }

  getHpMax(): number {
    return this.hpMax;
  }

  addAttack(amount: number): void {
    this.attack += amount;
  }

  // ---------------------------------------------------------------------------------------------- on the lane

  /** One step. `_recheck` reaches a few units per frame; troops don't need it. */
  doMove(dt: number, _recheck = false): void {
    if (this.state === Die) {
      this.dying -= dt;
      if (this.dying <= 0) this.doDieAniEnd();
      return;
    }
    if (this.isHeld(dt)) return;
    if (this.state === Move) this.march(dt);
    else {
      this.attackTime -= dt;
      if (this.attackTime > 0) return;
      if (this.state === AttackIng) this.doAttack();
      else {
        this.state = Move;
        this.march(dt);
      }
    }
  }

  /** Frozen, or dazed after a push. */
  protected isHeld(dt: number): boolean {
    if (this.isFrozen) return true;
    if (this.backLen > 0) this.slideBack(dt);
    if (this.keepTime <= 0) return false;
    this.keepTime -= dt;
    return true;
  }

  /** Pushed towards the enemy's end of the lane, at most to the gate. */
  private slideBack(dt: number): void {
    const step = EvoluParameter.SpeedX * dt * 10;
    this.x = Math.max(this.x, Math.min(this.x + step, this.lane.enemyBase.gate.x));
    this.backLen -= step;
    if (this.backLen > 0) return;
    this.delBuff(Back);
    this.keepTime = DAZED;
  }

  protected march(dt: number): void {
    const { lane } = this;
    const base = lane.getBase(this);
    const isDecoy = this.getBuff(Trick) !== null;
    let target = isDecoy || !this.targetTroop || this.targetTroop.isDie() ? lane.getNextTroop(this) : this.targetTroop;
    if (target && base && this.isSheltered(target, base)) target = null;
    if (isDecoy) {
      this.isWaiting = (target !== null && this.touches(target)) || (base !== null && this.isNear(base, this.body));
      if (!this.isWaiting) this.walk(dt * DECOY_SPEED, target, base);
      return;
    }
    if (target ? this.isWorthABlow(target, base) : base && this.isNear(base, this.reach)) {
      this.targetTroop = target;
      this.doAttackAni();
    } else this.walk(dt, target, base);
  }

  /** An opponent who stands at its own gate. Only in dungeons may own units go for it. */
  protected isSheltered(target: Troop, base: SideBase): boolean {
    if (Math.abs(target.x - base.gate.x) >= EvoluParameter.RoleOutDistance) return false;
    return this.lane.gameModle === EvoluGameModel.Normal || this.campType === EvoluCampType.Enemy;
  }

  private isWorthABlow(target: Troop, base: SideBase | null): boolean {
    if (this.reaches(target)) return true;
    const mode = this.lane.gameModle;
    if (mode === EvoluGameModel.Normal) return base !== null && this.isNear(base, this.reach);
    return mode === EvoluGameModel.Boss && Math.abs(this.x - target.x) < this.reach;
  }

  protected isNear(base: SideBase, distance: number): boolean {
    return Math.abs(this.x - base.gate.x) < distance + EvoluParameter.BaseHitDistance;
  }

  /** The reach circle meets the target's body. */
  reaches(target: Troop): boolean {
    return this.meets(target, this.reach, this.reachY);
  }

  protected touches(target: Troop): boolean {
    return this.meets(target, this.body, this.bodyY);
  }

  private meets(target: Troop, radius: number, height: number): boolean {
    const dx = this.x - target.x;
    const dy = this.y + height - target.y - target.bodyY;
    const distance = radius + target.body;
    return dx * dx + dy * dy <= distance * distance;
  }

  /** Always forwards; up and down towards the goal, within the unit's strip of the lane. */
  protected walk(dt: number, target: Troop | null, base: SideBase | null, speedX = 1): void {
    const goal = target ?? base?.gate ?? null;
    const limit = this.lane.enemyBase.gate.x - WAITING_ROOM;
    this.isWaiting = goal === null && this.side * this.x >= limit;
    if (this.isWaiting) return;
    const { SpeedX, SpeedY } = EvoluParameter;
    const dx = goal ? goal.x - this.x : NEAR + 1;
    const dy = goal ? goal.y - this.y : Math.sign(this.topY) * NEAR;
    const isNear = Math.abs(dx) <= NEAR;
    let way = Math.abs(dy) < 3 ? 0 : Math.sign(isNear ? dy : this.topY);
    if (!(isNear && !target && base) && this.isOutOfStrip(way)) way = 0;
    const stepX = this.side * SpeedX * dt * speedX;
    const stepY = way * SpeedY * dt;
    if (Number.isNaN(stepX) || Number.isNaN(stepY)) return;
    this.x += stepX;
    this.y += stepY;
    this.moveY += stepY;
  }

  /** The next step would lead farther out of the strip. */
  private isOutOfStrip(way: number): boolean {
    if (this.topY < 0) return way > 0 ? this.moveY > 0 : this.moveY < this.topY;
    return this.moveY * way > 10;
  }

  // ---------------------------------------------------------------------------------------------- blows

  doAttackAni(): void {
    this.state = AttackIng;
    this.swings++;
    this.attackTime = this.attackConstTime;
    this.isWaiting = false;
  }

  doAttackAniStop(): void {
    this.state = Move;
  }

  /** The blow falls on the target, else on whoever came into reach, else on the base, else on nobody. */
  doAttack(): void {
    if (!this.beginBlow()) return;
    const { lane } = this;
    const crit = this.rollCritical();
    const damage = this.damageOf(crit);
    const base = lane.getBase(this);
    let target = this.targetTroop && !this.targetTroop.isDie() ? this.targetTroop : lane.getNextTroop(this);
    if (target && base && this.isSheltered(target, base)) target = null;
    if (target && this.reaches(target)) {
      target.attacked(damage, crit);
      if (target.isDie()) this.targetTroop = null;
    } else if (base && hit.polygonCircle(base.outline, this, this.reach)) base.attacked(damage, crit);
  }

  protected beginBlow(): boolean {
    if (this.isDie()) {
      this.onDie();
      return false;
    }
    this.state = AttackAfter;
    this.attackTime = FOLLOW_THROUGH;
    this.lane.view.blow(this);
    return true;
  }

  protected rollCritical(): boolean {
    return this.critical > 0 && this.lane.random() <= this.critical;
  }

  protected damageOf(crit: boolean): number {
    const more = crit ? EvoluParameter.CriticalNum + this.lane.getBuffValue(AttributeDrugType.buffType06) : 1;
    return this.getAttack() * more;
  }

  attacked(damage: number, crit: boolean): void {
    if (this.state === Die) return;
    const { view } = this.lane;
    if (this.dodge > 0 && this.lane.random() <= this.dodge) {
      view.dodged(this);
      return;
    }
    this.hp = Math.max(this.hp - damage, 0);
    view.struck(this, damage, crit);
    if (this.hp <= 0) this.onDie();
  }

  onDie(): void {
    if (this.state === Die) return;
    this.state = Die;
    this.dying = DYING;
    this.lane.fell(this);
  }

  /** The body has lain long enough. */
  doDieAniEnd(): void {
    this.cleanStart();
    this.targetTroop = null;
    this.lane.delTroop(this);
  }

  // ---------------------------------------------------------------------------------------------- drops

  /** Whole pieces. */
  getDieGold(): number {
    const { gold = 0 } = this.cfg;
    const amount = typeof gold === 'number' ? gold : this.lane.random() < gold[1] ? gold[0] : 0;
    return Math.floor(amount * this.lane.getCoinUp());
  }

  getDieMuscle(): number {
    return this.cfg.muscle ?? 0;
  }

  getDieExp(): number {
    return this.cfg.exp ?? 0;
  }

  getFood(): number {
    return this.cfg.food ?? 0;
  }

  // ---------------------------------------------------------------------------------------------- buffs

  /**
   * Back pushes the unit by `value` pixels. Rage adds its value to the attack for the rest of the unit's life, a big
   * soldier's value also to its hit points; a decoy has that many times the hit points.
   */
  addBuff(type: EvoluTroopBuffStateType, value: number): void {
    this.delBuff(type);
    this.buffs.push({ type, value });
    if (type === Back) this.backLen = value;
    else if (type === Freeze) this.isFrozen = true;
    else if (type === Sentiment) this.rage = value;
    else if (type === Powerful) {
      this.strengthen(1 + value);
      this.attack *= 1 + value;
      this.scale = 1.5;
    } else if (type === Trick) this.strengthen(value);
    this.lane.view.buffed(this, type, true);
  }

  private strengthen(factor: number): void {
    this.hpMax *= factor;
    this.hp *= factor;
  }

  getBuff(type: EvoluTroopBuffStateType): Buff | null {
    for (const buff of this.buffs) if (buff.type === type) return buff;
    return null;
  }

  delBuff(type: EvoluTroopBuffStateType): void {
    const index = this.buffs.findIndex((buff) => buff.type === type);
    if (index < 0) return;
    this.buffs.splice(index, 1);
    if (type === Back) this.backLen = 0;
    else if (type === Freeze) this.isFrozen = false;
    else if (type === Sentiment) this.rage = 0;
    this.lane.view.buffed(this, type, false);
  }

  setFreeze(on: boolean): void {
    if (on) this.addBuff(Freeze, 1);
    else this.delBuff(Freeze);
  }

  cleanStart(): void {
    while (this.buffs.length) this.delBuff(this.buffs[0].type);
  }

  // ---------------------------------------------------------------------------------------------- on the belt

  /** Starts the ride from the board to the lane. */
  setTransform(tape: VentrelGearTape): void {
    this.tape = tape;
    this.vx = this.vy = this.dropState = 0;
  }

  get isRiding(): boolean {
    return this.tape !== null;
  }

  doTransform(dt: number): void {
    const { tape, lane } = this;
    if (!tape) return;
    const { gravity, beltSpeed, flySpeed } = lane.ride;
    if (this.dropState === 1) {
      this.x -= this.vx * dt;
      this.y = tape.top;
      if (this.x + 0.1 * this.cfg.shape.width >= tape.left) return;
      this.vx = flySpeed;
      this.vy = 0;
      this.dropState = 2;
      return;
    }
    this.y -= this.vy * dt + (gravity * dt * dt) / 2;
    this.vy += gravity * dt;
    if (this.dropState === 2) {
      this.x -= this.vx * dt;
      if (this.y < -(LANDING.from + lane.random() * (LANDING.to - LANDING.from))) {
        this.tape = null;
        lane.land(this);
      }
    } else if (this.y < tape.top) {
      if (this.x < tape.left) {
        this.dropState = 2;
        return;
      }
      this.y = tape.top;
      this.vy = 0;
      this.vx = beltSpeed;
      this.dropState = 1;
    }
  }
}
