import { engine, type Vec2 } from '@/engine';
import { Doors } from '../../shooter/rules/Doors';
import type { Hero } from '../../shooter/rules/Hero';
import { type Mate, numbersOf } from '../../shooter/rules/Mates';
import { ShooterBattle, SLOT } from '../../shooter/rules/ShooterBattle';
import type { HitRoll, Shot } from '../../shooter/rules/Shot';
import type { BTY_DataMgr } from '../BTY_DataMgr';
import { BTY_BeautyCtrl } from './BTY_BeautyCtrl';
import type { BTY_Enemy } from './BTY_Enemy';
import { BTY_enemyCtrl } from './BTY_enemyCtrl';
import { BTY_Hero } from './BTY_Hero';
import { Street } from './BTYGameEnumData';
import { MATE_AREA, SKILLS, STREET } from './layout';
import { StreetView } from './StreetView';

/** Shots look for targets shortly below the foremost one. */
const BELOW = 100;
/** A skill that covers the whole street has its middle so far below it: it reaches 300 down, and 120 up. */
const WIDE = 90;
/** Far above the street, where a skill goes when nobody is there. */
const NOBODY = 700;
/** Whom the first team makes faster, whoever belongs to it. */
const FASTER = [1, 7];

/** The rescue of the cake without a picture: up to three heroes below three lanes and a road. */
export class RescueBattle extends ShooterBattle {
  declare readonly tables: BTY_DataMgr;
  street = new StreetView();
  readonly girl: BTY_BeautyCtrl;
  readonly enemies: BTY_enemyCtrl;
  /** Of the barricade. */
  readonly maxHp: number;
  nowHp: number;
  protected override readonly doors: Doors;

  constructor(
    tables: BTY_DataMgr,
    /** The upper edge, where they come in. */
    public top = engine.view.height / 2,
  ) {
    super(tables);
    this.maxHp = this.nowHp = tables.getParam(Street.wallHp);
    this.girl = new BTY_BeautyCtrl(this);
    this.enemies = new BTY_enemyCtrl(this);
    this.doors = new Doors(this, tables, STREET.door.from, STREET.door.to, 0);
    this.x = STREET.start;
    this.canAttack = true;
  }

  override update(dt: number): void {
    this.girl.update(dt);
    this.enemies.vehicle.flyBack(dt);
    super.update(dt);
  }

  protected stepEnemies(dt: number): void {
    this.enemies.update(dt);
  }

  dropGift(round: number): void {
    this.doors.showBuff(round);
  }

  // ------------------------------------------------------------------------------------------ the three ends

  loseWallBlood(enemy: BTY_Enemy): void {
    this.nowHp = Math.max(0, this.nowHp - enemy.row.atk);
    this.street.enemyStruck(enemy, this.nowHp / this.maxHp);
    if (this.nowHp === 0) this.finish(false);
  }

  /** The van has reached the cake: Amy has a word to say before the result is told. */
  loseCake(): void {
    this.girl.doDie();
    this.stillTime = this.tables.getParam(Street.wordsTime);
    this.finish(false);
  }

  // ------------------------------------------------------------------------------------------ the row

  protected override createHero(...[row, place]: [row: Hero['row'], place: number]): Hero {
    return new BTY_Hero(this, row, place);
  }

  /** The row grows to both sides. */
  protected override checkOverSide(): void {
    this.x -= SLOT / 2;
    super.checkOverSide();
  }

  muzzle({ place }: Hero): Vec2 {
    return { x: this.x + SLOT * place + STREET.muzzle.x, y: STREET.row + STREET.muzzle.y };
  }

  // ------------------------------------------------------------------------------------------ shots and skills

  protected climb(x: number, y: number): number | null {
    const front = this.enemies.getEnemyPosY(x);
    return front === null ? null : front - y - BELOW;
  }

  checkCollider(shot: Shot, roll: HitRoll): number {
    return this.enemies.checkCollider(shot, roll);
  }

  aim(hero: Hero): Vec2 {
    const { x } = this.muzzle(hero);
    const y = this.enemies.getEnemyPosY(x) ?? this.top + NOBODY;
    return SKILLS[hero.id]!.isWide ? { x: 0, y: y - WIDE } : { x, y };
  }

  protected skillStrikes({ id }: Hero, damage: number, at: Vec2): void {
    this.enemies.checkSkillCollider({ ...at, ...SKILLS[id]! }, damage);
  }

  mateAim(): Vec2 {
    return { x: 0, y: this.enemies.getAllFirstY() };
  }

  protected mateStrikes({ id, row }: Mate, damage: number, at: Vec2): void {
    const [value = 0] = numbersOf(row.matePara);
    if (id === 1) for (const hero of this.heroes) if (FASTER.includes(hero.id)) hero.addAttackSpeed(1, value);
    if (id === 3) {
      this.enemies.skillPause = true;
      this.later(value, () => {
        this.enemies.skillPause = false;
      });
    }
    this.enemies.checkSkillCollider({ ...at, ...MATE_AREA }, damage);
  }
}
