/*
 * Joins the shared shooter rules to one serpent, the tower's gates and the dragon balls. The
 * inherited battle keeps heroes and time, while the methods here say where bullets start, what is
 * aimed at and what a strike covers, and pass the hits on to the serpent. The serpent reports back
 * through `link`, which lets the heroes attack and has the gates show their boosts.
 */
import type { Vec2 } from '@/engine';
import type { Hero } from '../../shooter/rules/Hero';
import type { Mate } from '../../shooter/rules/Mates';
import { Basic } from '../../shooter/rules/rows';
import { ShooterBattle, SLOT } from '../../shooter/rules/ShooterBattle';
import type { HitRoll, Shot } from '../../shooter/rules/Shot';
import { strengthenPair } from '../../shooter/rules/strengthenPair';
import { createPath } from '../../shooter/serpent/path';
import { Serpent } from '../../shooter/serpent/Serpent';
import { SerpentLink } from '../../shooter/serpent/SerpentLink';
import type { BALL_DataMgr } from '../BALL_DataMgr';
import { DragonBalls } from '../balls/DragonBalls';
import { FIELD, MATE_AREA, SKILL_AREAS, TOWER } from './layout';
import { TowerDoors } from './TowerDoors';

const BOLT = { w: 60, h: 1100 };

/** The serpent tower without a picture: up to three heroes on a cart against the serpent. */
export class TowerBattle extends ShooterBattle {
  declare readonly tables: BALL_DataMgr;
  readonly serpent: Serpent;
  /**
   * Made right after `super` returns, so it is there when the constructor hands it to the serpent.
   * `doors` comes later still, which works because the callback reads it only when called.
   */
  readonly link = new SerpentLink(
    this,
    () => {
      this.canAttack = true;
    },
    ({ boxIndex }) => this.doors.showBuff(boxIndex),
  );
  readonly balls: DragonBalls;
  protected override readonly doors: TowerDoors;

  constructor(tables: BALL_DataMgr) {
    super(tables);
    const path = createPath({ ...FIELD, wall: TOWER.wall });
    this.serpent = new Serpent(this.link, path, tables.getLevelCfg(), tables.getParam(Basic.moveSpeed));
    this.doors = new TowerDoors(this, tables, TOWER.door.from, TOWER.door.to);
    this.balls = new DragonBalls(this);
    this.x = TOWER.start;
  }

  override addHero(id: number): Hero | null {
    const hero = super.addHero(id);
    // Only a hero who really joined is told to the balls; null goes straight back to the caller.
    if (hero) this.balls.effects.joined(hero);
    return hero;
  }

  override useMate(mate: Mate): boolean {
    // While the balls lock, the base method isn't even called and the caller gets false.
    return !this.balls.effects.isBallLock && super.useMate(mate);
  }

  /** A bolt hits all boxes above him at once. */
  override fire(hero: Hero): void {
    if (!hero.thunderState) {
      super.fire(hero);
      return;
    }
    const { x, y } = this.muzzle(hero);
    // The whole volley lands as one hit: an attack of 12.5 with 3 bullets gives 37.
    const damage = Math.floor(hero.attackPower * hero.bulletCount);
    // Raised by half its height, 550, so that the bolt's middle lies above the muzzle and not on
    // it.
    this.serpent.checkSkillCollider({ x, y: y + BOLT.h / 2, ...BOLT }, damage);
  }

  muzzle({ place }: Hero): Vec2 {
    // At place 0 and the starting x of -165 this gives x -53 and y -401.
    return { x: this.x + SLOT * place + TOWER.muzzle.x, y: TOWER.row + TOWER.muzzle.y };
  }

  protected skillStrikes(hero: Hero, damage: number, at: Vec2): void {
    // A hero whose skill strikes needs an entry in `SKILL_AREAS`, or the area has no size.
    this.serpent.checkSkillCollider({ ...at, ...SKILL_AREAS[hero.id]! }, damage);
  }

  protected mateStrikes(mate: Mate, damage: number, at: Vec2): void {
    // `damage` is already a finished number here, so this can't change the present strike.
    strengthenPair(mate);
    this.serpent.checkSkillCollider({ ...at, ...MATE_AREA }, damage);
  }

  protected stepEnemies(dt: number): void {
    this.serpent.update(dt);
  }

  // The lowest piece is the head: below it there is nothing to hit.
  protected climb(): number {
    return this.serpent.head.y;
  }

  checkCollider({ x, y, lastAttackID, count }: Shot, { damage, isCrit }: HitRoll): number {
    return this.serpent.checkCollider({ x, y }, damage, isCrit, lastAttackID, count);
  }

  aim(): Vec2 {
    const { x, y } = this.serpent.head;
    // A copy, so that the target stays put when the head moves on.
    return { x, y };
  }
  mateAim(): Vec2 {
    // The area is as wide as the field, 750, so the middle serves wherever the head is.
    return { x: 0, y: this.serpent.head.y };
  }
}
