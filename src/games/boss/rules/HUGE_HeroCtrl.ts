import { engine } from '@/engine';
import type { Hero } from '../../shooter/rules/Hero';
import { ballID, ballLeaves, ballState, ballTouches, type HeroBall } from '../../shooter/rules/heroBalls';
import type { BossBattle } from './BossBattle';
import { Feast } from './HUGEGameEnumData';

/** What each hero after the first brings along. */
const SUPPERS = [Feast.basicHp2, Feast.basicHp3, Feast.basicHp4, Feast.basicHp5];
const CAPS = { drinkBlood: 0.3, drinkBloodEffect: 0.5, subDamage: 0.4, missDamage: 0.25 };
const TICKS = 10;

/** The hit points that the whole party shares, and what protects them. */
export class HUGE_HeroCtrl {
  roleHP: number;
  roleHPMax: number;
  /** Chance that a bullet heals, and the share of its damage that it heals. */
  drinkBlood = 0;
  drinkBloodEffect = 0.1;
  subDamage = 0;
  missDamage = 0;
  /** No team can be called. */
  isBallLock = false;
  private ballArr: { row: HeroBall; taker: ballState }[] = [];
  /** A heal that comes second by second: what is left of it, and the time to the next. */
  private ticks = 0;
  private tickValue = 0;
  private wait = 0;

  constructor(private readonly battle: BossBattle) {
    this.roleHP = this.roleHPMax = battle.tables.getParam(Feast.basicHp1);
  }

  newHeroAddHP(): void {
    const supper = SUPPERS[this.battle.heroes.length - 2];
    if (supper !== undefined) this.grow(this.battle.tables.getParam(supper));
  }

  setRoleHPMax(share: number): void {
    this.grow(this.roleHPMax * share);
  }

  private grow(amount: number): void {
    this.roleHPMax = Math.floor(this.roleHPMax + amount);
    this.battle.feast.partyGrew();
    this.playerAddHP(amount);
  }

  playerHurt(damage: number): void {
    const { feast } = this.battle;
    if (this.missDamage > 0 && engine.random() <= this.missDamage) {
      feast.missed();
      return;
    }
    this.roleHP = Math.max(0, this.roleHP - Math.floor(damage * (1 - this.subDamage)));
    feast.partyHurt();
    if (this.roleHP === 0) this.battle.loseGame();
  }

  playerAddHP(amount: number): void {
    const before = this.roleHP;
    if (before === 0) return;
    this.roleHP = Math.min(this.roleHPMax, before + Math.floor(amount));
    if (this.roleHP > before) this.battle.feast.partyHealed();
  }

  /** A share of all hit points in ten seconds; another one starts over. */
  keepAddHP(share: number): void {
    this.ticks = TICKS;
    this.tickValue = (this.roleHPMax * share) / TICKS;
    this.wait = 0;
  }

  step(dt: number): void {
    if (this.ticks === 0 || this.roleHP === 0) return;
    this.wait -= dt;
    if (this.wait > 0) return;
    this.wait += 1;
    this.ticks--;
    this.playerAddHP(this.tickValue);
  }

  addDrinkBlood(chance: number): void {
    this.drinkBlood = Math.min(CAPS.drinkBlood, this.drinkBlood + chance);
  }
  addDrinkBloodEffect(share: number): void {
    this.drinkBloodEffect = Math.min(CAPS.drinkBloodEffect, this.drinkBloodEffect + share);
  }
  addSubDamage(share: number): void {
    this.subDamage = Math.min(CAPS.subDamage, this.subDamage + share);
  }
  addMissDamage(chance: number): void {
    this.missDamage = Math.min(CAPS.missDamage, this.missDamage + chance);
  }

  // ------------------------------------------------------------------------------------------ the serpent's balls

  /** Nobody throws balls at table; whoever is hit by one feels it until `heroResumeSkill`. */
  doBallSkill(taker: ballState, row: HeroBall): void {
    this.ballArr.push({ row, taker });
    if (row.dragonBallID === ballID.thunderBall && taker === ballState.dragon) this.isBallLock = true;
    if (row.dragonBallID === ballID.vagueBall) this.battle.shortenBanner(row.playerGetPara1 / 2);
    for (const hero of this.battle.heroes) ballTouches(hero, row, taker);
  }

  heroResumeSkill(id: ballID): void {
    this.ballArr = this.ballArr.filter(({ row }) => row.dragonBallID !== id);
    if (id === ballID.thunderBall) this.isBallLock = false;
    if (id === ballID.vagueBall) this.battle.shortenBanner();
    for (const hero of this.battle.heroes) ballLeaves(hero, id);
  }

  /** Whoever joins feels what the others feel. */
  getBallSkill(hero: Hero): void {
    for (const { row, taker } of this.ballArr) ballTouches(hero, row, taker);
  }
}
