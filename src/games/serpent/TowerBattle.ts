/*
 * Sets up the rules of the serpent tower: a serpent on a path that ends at the wall, gates that
 * come down to the row, and heroes whose skills strike the serpent. Blows of heroes and teams
 * become areas that the serpent checks, and a box's reward becomes a gate.
 */
import { engine, type Vec2 } from '@/engine';
import type { Door } from '../shooter/rules/Door';
import type { Hero } from '../shooter/rules/Hero';
import { type Mate, numbersOf } from '../shooter/rules/Mates';
import { Basic } from '../shooter/rules/rows';
import { SLOT } from '../shooter/rules/ShooterBattle';
import { createPath } from '../shooter/serpent/path';
import { Serpent } from '../shooter/serpent/Serpent';
import { SerpentBattle } from '../shooter/serpent/SerpentBattle';
import type { SerpentBox } from '../shooter/serpent/SerpentBox';
import type { BALL_DataMgr } from './BALL_DataMgr';
import { FIELD, MATE_AREA, SKILL_AREAS, TOWER } from './layout';
import { TowerDoors } from './TowerDoors';

/** The serpent tower without a picture: up to three heroes on a cart against the serpent. */
export class TowerBattle extends SerpentBattle<BALL_DataMgr> {
  readonly serpent: Serpent;
  protected override readonly doors: TowerDoors;

  constructor(tables: BALL_DataMgr) {
    super(tables);
    const path = createPath({ ...FIELD, wall: TOWER.wall });
    this.serpent = new Serpent(this, path, tables.getLevelCfg(), tables.getParam(Basic.moveSpeed));
    this.doors = new TowerDoors(this, tables, TOWER.door.from, TOWER.door.to);
    // Half a place to the left, -75, puts the middle of a row of one hero at 0.
    this.x = -SLOT / 2;
  }

  /** Somebody begins. */
  start(): void {
    const heroes = this.tables.getCharacter();
    this.addHero(heroes[Math.floor(engine.random() * heroes.length)]!.characterID);
  }

  /** Gates on their way down. */
  get gates(): readonly Door[] {
    return this.doors.list;
  }

  muzzle({ place }: Hero): Vec2 {
    // With x at -75 the first hero shoots from 37 and the second from 187, both at -401.
    return { x: this.x + SLOT * place + TOWER.muzzle.x, y: TOWER.row + TOWER.muzzle.y };
  }

  override isLeft(): boolean {
    // Judges the row's middle, not its edge: two heroes at x = -200 have theirs at -50, which is
    // left.
    return this.x + (SLOT / 2) * this.heroes.length < 0;
  }

  protected skillStrikes(hero: Hero, damage: number, at: Vec2): void {
    this.serpent.checkSkillCollider({ ...at, ...SKILL_AREAS[hero.id]! }, damage);
  }

  protected mateStrikes(mate: Mate, damage: number, at: Vec2): void {
    this.strengthen(mate);
    this.serpent.checkSkillCollider({ ...at, ...MATE_AREA }, damage);
  }

  /** The pair stays stronger for the rest of the run. */
  private strengthen({ id, pair, row }: Mate): void {
    const values = numbersOf(row.matePara);
    // Worked out before anybody is strengthened, so both of the pair gain the same amount.
    const power = Math.floor(this.getMaxDamage(pair) * values[0]!);
    for (const hero of this.heroes.filter((one) => pair.includes(one.id))) {
      if (id === 1) hero.addAttackSpeed(1, values[0]!);
      if (id === 2) hero.addAttackPower(1, power);
      if (id !== 3) continue;
      // Drawn for each hero apart, so the two may get different gifts; a value below 1 is a
      // chance, any other a number of bullets.
      const gift = values[Math.floor(engine.random() * 2)]!;
      if (gift < 1) hero.addCritChance(3, gift);
      else hero.addBulletCount(1, gift);
    }
  }

  protected reward(box: SerpentBox): void {
    this.doors.showBuff(box.boxIndex);
  }
}
