import { Basic, type CharacterRow } from './rows';
import type { ShooterBattle } from './ShooterBattle';

/** How a boost changes a value: 1 adds; what another number does differs. */
export type BoostKind = number;

/** What the gates and cards can raise, in the order of their numbers. */
export enum Boost {
  none,
  speed,
  power,
  penetration,
  bullets,
  crit,
  skill,
}

const changed = (value: number, kind: BoostKind, amount: number): number =>
  kind === 1 ? value + amount : value * amount;

/** Who shoots for the player: what he can do, and how far his clocks are. */
export class Hero {
  /** Damage of one bullet. */
  attackPower: number;
  /** What it was when he joined. */
  readonly firstPower: number;
  /** Seconds between two volleys. */
  attackSpeed: number;
  attackSpeedMultiplier = 1;
  /** Boosts of the speed end here. */
  maxSpeed = 12;
  /** From here on a volley of several bullets flies as one. */
  noInFactSpeed = 5;
  bulletCount: number;
  /** Targets that a bullet may hit after its first. */
  penetrate: number;
  /** Hundreds of pixels a second. */
  flySpeed: number;
  critChance: number;
  critMultiplier: number;
  /** Seconds of firing between two skills. */
  skillInterval: number;
  readonly rawSkillCD: number;
  skillMultiplier: number;
  skillTimer = 0;
  nowAttackTime = 0;
  lastAttackTime = 0;
  /** He has what he needs to shoot, and for his skill. */
  firing = true;
  hasSkill = true;
  readonly id: number;

  // What the serpent's balls do to him.
  ballSubSpeed = 1;
  ballAddSpeed = 1;
  thunderLock = false;
  thunderState = false;

  constructor(
    readonly battle: ShooterBattle,
    readonly row: CharacterRow,
    /** 0 for the first. */
    readonly place: number,
  ) {
    const param = (id: number) => battle.tables.getParam(id);
    this.id = row.characterID;
    this.attackPower = this.firstPower = param(battle.attackSteps[place]!);
    this.attackSpeed = param(Basic.basicASPD);
    this.bulletCount = param(Basic.basicBullet);
    this.penetrate = param(Basic.basicPenetrate);
    this.flySpeed = param(Basic.bulletFlySpeed);
    this.critChance = param(Basic.basicCrit);
    this.critMultiplier = param(Basic.critDamage);
    this.skillInterval = this.rawSkillCD = row.skillCDtime;
    this.skillMultiplier = row.skillATK;
  }

  update(dt: number): void {
    if (!this.firing || this.thunderLock) return;
    this.nowAttackTime += dt;
    this.skillTimer += dt;
    // Refused while another hero's skill runs; then he asks again.
    if (this.skillTimer >= this.skillInterval && this.battle.useSkill(this)) this.skillTimer = 0;
    if (this.nowAttackTime - this.lastAttackTime <= this.getAttackSpeed()) return;
    this.battle.fire(this);
    this.lastAttackTime = this.nowAttackTime;
  }

  /** Seconds between two volleys, all told. */
  getAttackSpeed(): number {
    return this.attackSpeed / Math.max(1, (this.attackSpeedMultiplier * this.ballAddSpeed) / this.ballSubSpeed);
  }

  /** He can't get any faster. */
  getAttackSpeedState(): boolean {
    return this.attackSpeedMultiplier >= this.maxSpeed;
  }

  get skillDamage(): number {
    return Math.floor(this.attackPower * this.skillMultiplier);
  }

  boost(what: Boost, kind: BoostKind, amount: number): void {
    if (what === Boost.speed) this.addAttackSpeed(kind, amount);
    if (what === Boost.power) this.addAttackPower(kind, amount);
    if (what === Boost.penetration) this.addAttackPenerate(kind, amount);
    if (what === Boost.bullets) this.addBulletCount(kind, amount);
    if (what === Boost.crit) this.addCritChance(kind, amount);
    if (what === Boost.skill) this.addSkill(kind, amount);
  }

  addAttackPower(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    this.attackPower = changed(this.attackPower, kind, amount);
  }

  addAttackSpeed(_kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    if (this.getAttackSpeedState()) return;
    this.attackSpeedMultiplier += amount / this.battle.tables.getParam(Basic.speedPlusTimes, 1);
  }

  addAttackPenerate(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    this.penetrate = changed(this.penetrate, kind, amount);
  }

  addBulletCount(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    this.bulletCount = changed(this.bulletCount, kind, amount);
  }

  /** Kind 3 gives a bullet where every shot is critical already. */
  addCritChance(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    if (kind === 3 && this.critChance >= 1) this.addBulletCount(1, 1);
    else if (kind === 1 || kind === 3) this.critChance += amount;
    else if (kind === 2) this.critChance *= amount;
  }

  addSkill(kind: BoostKind, amount: number): void {
    this.battle.view.boosted(this);
    if (kind === 3 && this.critChance >= 1) this.addBulletCount(1, 1);
    else if (kind === 1 || kind === 3) this.skillMultiplier += amount;
    else if (kind === 2) this.skillMultiplier *= amount;
  }

  /** Another interval between skills; what has been charged keeps its share. */
  changeSkillInterval(seconds: number): void {
    this.skillTimer *= seconds / this.skillInterval;
    this.skillInterval = seconds;
  }
}
