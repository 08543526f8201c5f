import { hit } from '@/engine';
import { EvoluParameter } from '@/player';
import {
  AttributeDrugType,
  EvoluCampType,
  EvoluTroopBuffStateType,
  EvoluTroopStateType,
  type EvolutionTroopItem,
  type TroopStats,
} from '../types';
import type { LaneBattle } from './LaneBattle';
import type { SideBase } from './SideBase';
import type { Way } from './ways';

const { Move, AttackIng, AttackAfter, Die } = EvoluTroopStateType;
const { Back, Freeze, Powerful, Sentiment, Trick } = EvoluTroopBuffStateType;

const WIND_UP = 0.35;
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
  /** Added to what a critical hit multiplies the damage by. */
  criticalDamage = 0;
  /** Shares of the damage that it doesn't feel, and of its speed that it has lost. */
  attackedDef = 0;
  slowSpeed = 0;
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
  /** The way from the board to the lane, as long as it is on it, and its steps there. */
  route: Way | null = null;
  private steps: ReturnType<Way['start']> | null = null;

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
    this.attackConstTime = cfg.windUp ?? WIND_UP;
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

  addAttackByRate(share: number): void {
    this.attack += this.attack * share;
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
    const isFree = isDecoy || !this.targetTroop || this.targetTroop.isDie();
    const target = this.exposed(isFree ? lane.getNextTroop(this) : this.targetTroop, base);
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

  /** The target, unless its gate shelters it. */
  protected exposed(target: Troop | null, base: SideBase | null): Troop | null {
    return target && base && this.isSheltered(target, base) ? null : target;
  }

  /** An opponent who stands at its own gate. Only in dungeons may own units go for it. */
  protected isSheltered(target: Troop, base: SideBase): boolean {
    if (Math.abs(target.x - base.gate.x) >= EvoluParameter.RoleOutDistance) return false;
    return this.lane.kind.isLevel || this.campType === EvoluCampType.Enemy;
  }

  private isWorthABlow(target: Troop, base: SideBase | null): boolean {
    if (this.reaches(target)) return true;
    const { isLevel, sendsBosses } = this.lane.kind;
    if (isLevel) return base !== null && this.isNear(base, this.reach);
    return sendsBosses && Math.abs(this.x - target.x) < this.reach;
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
    const pace = dt * Math.max(1 - this.slowSpeed, 0);
    const stepX = this.side * SpeedX * pace * speedX;
    const stepY = way * SpeedY * pace;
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

  /** The blow falls on the target, else on who takes its place, else on the base, else on nobody. */
  doAttack(): void {
    if (!this.beginBlow()) return;
    const { lane } = this;
    const crit = this.rollCritical();
    const damage = this.damageOf(crit);
    const base = lane.getBase(this);
    const chosen = this.targetTroop && !this.targetTroop.isDie() ? this.targetTroop : lane.getHeir(this);
    const target = this.exposed(chosen, base);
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
    if (!crit) return this.getAttack();
    const more = this.lane.getBuffValue(AttributeDrugType.buffType06) + this.criticalDamage;
    return this.getAttack() * (EvoluParameter.CriticalNum + more);
  }

  attacked(damage: number, crit: boolean): void {
    if (this.state === Die) return;
    const { view } = this.lane;
    if (this.dodge > 0 && this.lane.random() <= this.dodge) {
      view.dodged(this);
      return;
    }
    const felt = damage * (1 - this.attackedDef);
    this.hp = Math.max(this.hp - felt, 0);
    view.struck(this, felt, crit);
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

  getDieGold(): number {
    return wholePieces(this.cfg.gold, this.lane, this.lane.getCoinUp());
  }

  getDieMuscle(): number {
    return this.cfg.muscle ?? 0;
  }

  getDieExp(): number {
    return this.cfg.exp ?? 0;
  }

  getDieScore(): number {
    return wholePieces(this.cfg.score, this.lane);
  }

  getFood(): number {
    return this.cfg.food ?? 0;
  }

  // ---------------------------------------------------------------------------------------------- buffs

  /**
   * Back pushes the unit by `value` pixels. Rage adds its value to the attack for the rest of the unit's life, a big
   * soldier's value also to its hit points; a decoy has that many times the hit points. A weaker rage calms nobody down.
   */
  addBuff(type: EvoluTroopBuffStateType, value: number): void {
    const { rage } = this;
    this.delBuff(type);
    this.buffs.push({ type, value });
    if (type === Back) this.backLen = value;
    else if (type === Freeze) this.isFrozen = true;
    else if (type === Sentiment) this.rage = Math.max(value, rage);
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

  // ---------------------------------------------------------------------------------------------- from the board

  setTransform(way: Way): void {
    this.route = way;
    this.steps = way.start(this, this.lane);
  }

  get isRiding(): boolean {
    return this.route !== null;
  }

  doTransform(dt: number): void {
    if (!this.steps?.(dt)) return;
    this.route = this.steps = null;
    this.lane.land(this);
  }
}

/** An amount, or an amount and its chance. */
function wholePieces(loot: TroopStats['gold'] = 0, { random }: LaneBattle, factor = 1): number {
  const amount = typeof loot === 'number' ? loot : random() < loot[1] ? loot[0] : 0;
  return Math.floor(amount * factor);
}
