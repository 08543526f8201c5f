import { engine } from '@/engine';
import { LogMgr } from '@/framework';
import { Battle } from './Battle';
import type { Door } from './Door';
import type { Doors } from './Doors';
import { Hero } from './Hero';
import { type Mate, Mates } from './Mates';
import { Basic } from './rows';
import type { ShooterTables } from './ShooterTables';
import { ShooterView } from './ShooterView';
import { type HitRoll, Shot, volley } from './Shot';

/** Seconds for which a hero's banner keeps the others' skills waiting, and a team's skill the other teams'. */
const BANNER = 1.5;
const MATE_GATE = 0.5;

/** One hero's place in the row. */
export const SLOT = 150;

/** Heroes in a row who shoot upwards by themselves, while the player moves them. A game adds what they shoot at. */
export abstract class ShooterBattle extends Battle {
  readonly heroes: Hero[] = [];
  readonly mates: Mates;
  shots: Shot[] = [];
  view = new ShooterView();
  /** The row's left end. */
  x = 0;
  /** Heroes hold their fire until there is something to shoot at. */
  canAttack = false;
  /** Parameters with the attack power of the first hero, the second, and so on: as many as the row holds. */
  readonly attackSteps: readonly number[] = [Basic.basicATK, Basic.secondCharATK, Basic.thirdCharATK];
  /** Seconds that the banner of a skill takes. */
  bannerTime = BANNER;
  protected doors: Doors | null = null;
  /** For the log, when the row is full. */
  protected readonly refusal: string = '不允许加入超过三个英雄';
  private skillGate = 0;
  private mateGate = 0;

  constructor(readonly tables: ShooterTables) {
    super();
    this.mates = new Mates(this);
  }

  /** Where a hero's bullets start. */
  abstract muzzle(hero: Hero): { x: number; y: number };
  /** How far a shot that starts here climbs before it looks for targets; null if there will never be one. */
  protected abstract climb(x: number, y: number): number | null;
  /** What takes this shot's hit: its number, or -1. */
  abstract checkCollider(shot: Shot, roll: HitRoll): number;
  /** A hero's skill hits. `at`: the place that was aimed at. */
  protected abstract skillStrikes(hero: Hero, damage: number, at: { x: number; y: number }): void;
  protected abstract mateStrikes(mate: Mate, damage: number, at: { x: number; y: number }): void;
  /** Where a skill that starts now is aimed at. */
  abstract aim(hero: Hero): { x: number; y: number };
  abstract mateAim(mate: Mate): { x: number; y: number };
  /** The enemies' own time. */
  protected abstract stepEnemies(dt: number): void;

  /** Somebody begins. */
  start(): void {
    const heroes = this.tables.getCharacter();
    this.addHero(heroes[Math.floor(engine.random() * heroes.length)]!.characterID);
  }

  /** Gates on their way down. */
  get gates(): readonly Door[] {
    return this.doors?.list ?? [];
  }

  /** New gates come, and banners leave, while the game stands still. */
  override update(dt: number): void {
    this.skillGate -= dt;
    this.mateGate -= dt;
    if (this.win === null) this.doors?.update(dt);
    super.update(dt);
  }

  protected step(dt: number): void {
    this.stepEnemies(dt);
    if (this.canAttack) for (const hero of this.heroes) hero.update(dt);
    this.mates.update(dt);
    this.fly(dt);
  }

  // ------------------------------------------------------------------------------------------ the row

  addHero(id: number): Hero | null {
    const row = this.tables.getCharacterByID(id);
    if (!row || this.heroes.length >= this.attackSteps.length) {
      LogMgr.getInstance().error(this.refusal);
      return null;
    }
    this.mates.pushCard(id);
    const hero = this.createHero(row, this.heroes.length);
    this.heroes.push(hero);
    this.checkOverSide();
    this.view.joined(hero);
    return hero;
  }

  protected createHero(...hero: [row: Hero['row'], place: number]): Hero {
    return new Hero(this, ...hero);
  }

  /** The player pushes the row; half of it always stays in the window. */
  heroMove(dx: number): void {
    const middle = (SLOT / 2) * this.heroes.length;
    const edge = engine.view.width / 2;
    this.x = Math.max(-edge, Math.min(edge, this.x + dx + middle)) - middle;
  }

  /** Whoever has joined must be seen. */
  protected checkOverSide(): void {
    const edge = engine.view.width / 2;
    this.x = Math.max(-edge, Math.min(edge - SLOT * this.heroes.length, this.x));
  }

  /** The middle of the row. */
  get middle(): number {
    return this.x + (SLOT / 2) * this.heroes.length;
  }

  /** The row stands under the left side of a gate. */
  isLeft(): boolean {
    return this.middle < 0;
  }

  /** The best attack power among these heroes. */
  getMaxDamage(ids: readonly number[]): number {
    return Math.max(0, ...this.heroes.filter(({ id }) => ids.includes(id)).map(({ attackPower }) => attackPower));
  }

  // ------------------------------------------------------------------------------------------ shots and skills

  fire(hero: Hero): void {
    const { x, y } = this.muzzle(hero);
    const offsets = volley(hero.bulletCount);
    const isOne = offsets.length > 1 && hero.attackSpeedMultiplier >= hero.noInFactSpeed;
    const shots = isOne
      ? [new Shot(hero, x, y, this.climb(x, y), offsets)]
      : offsets.map((offset) => new Shot(hero, x + offset, y, this.climb(x + offset, y)));
    this.shots.push(...shots);
    this.view.fired(hero, shots);
  }

  private fly(dt: number): void {
    let isLess = false;
    for (const shot of this.shots) {
      shot.update(dt);
      if (!shot.isGone) continue;
      isLess = true;
      this.view.shotGone(shot);
    }
    if (isLess) this.shots = this.shots.filter(({ isGone }) => !isGone);
  }

  /** One hero at a time: false while another one's banner is seen. */
  useSkill(hero: Hero): boolean {
    if (this.skillGate > 0 || !hero.hasSkill) return false;
    this.skillGate = this.bannerStep * 3;
    const at = this.aim(hero);
    const damage = hero.skillDamage;
    this.view.skill(hero, () => this.win === null && this.skillStrikes(hero, damage, at));
    return true;
  }

  /** Where skills come so often that a banner must take less than `seconds`; without, it takes its own time again. */
  shortenBanner(seconds?: number): void {
    if (seconds === undefined) this.bannerTime = BANNER;
    else if (seconds < this.bannerTime) this.bannerTime = seconds - 0.15;
  }

  /** The banner's way in, its stay, and its way out take so long each. */
  get bannerStep(): number {
    return Math.round((this.bannerTime / 3) * 10) / 10;
  }

  /** The player calls a team. False while it rests, or another one has just begun. */
  useMate(mate: Mate): boolean {
    if (mate.cdTime > 0 || !mate.hasSkill || this.mateGate > 0 || this.win !== null) return false;
    this.mateGate = MATE_GATE;
    mate.cdTime = mate.row.mateCDtime;
    const damage = this.getMaxDamage(mate.pair) * mate.row.mateSkillATK;
    const at = this.mateAim(mate);
    this.view.mateSkill(mate, () => this.win === null && this.mateStrikes(mate, damage, at));
    return true;
  }
}
