/*
 * Keeps the rules of the dinner: the party moves and shoots from the table, the king strikes back,
 * and chests fly in by the clock. Bullets arrive in checkCollider, skills and mates in
 * checkSkillCollider; both end in doDamage, which shows the number, raises the king's strength by
 * the rounds that are over and then takes it from his life. What is to be seen goes through the
 * feast, which can be replaced. Offers of cards go through choices.
 */
import { engine, type Vec2 } from '@/engine';
import { Choices } from '../../shooter/rules/Choices';
import type { Hero } from '../../shooter/rules/Hero';
import type { Mate } from '../../shooter/rules/Mates';
import { Basic } from '../../shooter/rules/rows';
import { ShooterBattle } from '../../shooter/rules/ShooterBattle';
import type { HitRoll, Shot } from '../../shooter/rules/Shot';
import { strengthenPair } from '../../shooter/rules/strengthenPair';
import type { HUGE_DataMgr } from '../HUGE_DataMgr';
import { FeastView } from './FeastView';
import { HUGE_EnemyCtrl } from './HUGE_EnemyCtrl';
import { HUGE_FlyBoxCtrl } from './HUGE_FlyBoxCtrl';
import { HUGE_Hero } from './HUGE_Hero';
import { HUGE_HeroCtrl } from './HUGE_HeroCtrl';
import { Feast } from './HUGEGameEnumData';
import { MUZZLE, TABLE, WEDGE } from './layout';

/** Seconds for which the party holds its fire. */
const COVER = 2;
/** Seconds until the result is told. */
const ENDS = { won: 2.5, lost: 1 };
/** Half a hero and his biscuit stay in the window. */
const EDGE = 45;
const KING = 1;

/** Dinner with the king without a picture: up to five heroes on his table. */
export class BossBattle extends ShooterBattle {
  /**
   * Only narrows the type. A real field here could be reset to undefined after super() and lose
   * what the base class had stored.
   */
  declare readonly tables: HUGE_DataMgr;
  override readonly attackSteps = [
    ...[Basic.basicATK, Basic.secondCharATK, Basic.thirdCharATK],
    ...[Feast.forthCharAtk, Feast.fifthCharAtk],
  ];
  protected override readonly refusal = '不允许加入超过5个英雄';
  feast = new FeastView();
  readonly king: HUGE_EnemyCtrl;
  readonly party: HUGE_HeroCtrl;
  boxes: HUGE_FlyBoxCtrl[] = [];
  readonly choices = new Choices(this);
  /** Damage that the king has taken, and how much of it lies in rounds that are over. */
  private hurtTotal = 0;
  private hurtBefore = 0;
  /**
   * Id of the level row being filled. Its strength reaches the king only when its BossHp is used
   * up.
   */
  private round = 1;
  private flyBoxIndex = 0;

  constructor(tables: HUGE_DataMgr) {
    super(tables);
    // The king is built while party is still undefined, so his constructor must not read it.
    this.king = new HUGE_EnemyCtrl(this);
    this.party = new HUGE_HeroCtrl(this);
  }

  override start(): void {
    this.later(COVER, () => {
      this.canAttack = true;
    });
    this.addHero(this.tables.getCharacter()[0]!.characterID);
  }

  protected stepEnemies(dt: number): void {
    this.feast.step(dt);
    this.king.update(dt);
    this.party.step(dt);
    this.sendBox();
    // A chest sent in this step moves in it too. Those that are gone are dropped after the loop,
    // so the list isn't cut while it is walked.
    for (const box of this.boxes) box.update(dt);
    this.boxes = this.boxes.filter(({ isGone }) => !isGone);
  }

  /**
   * Sends at most one chest a step, in the table's order: a row that isn't due yet holds back
   * those after it.
   */
  private sendBox(): void {
    const next = this.tables.getFlyBoxCfg()[this.flyBoxIndex];
    if (!next || this.time < next.showTime) return;
    // Raised before the lookup, so the row at index 0 is fetched as id 1; ids have to count up
    // from 1 in the table's order. An id without a row is passed over instead of being tried again
    // in each step.
    this.flyBoxIndex++;
    const row = this.tables.getFlyBoxCfgById(this.flyBoxIndex);
    if (!row) return;
    const box = new HUGE_FlyBoxCtrl(this, row);
    this.boxes.push(box);
    this.feast.boxCame(box);
  }

  /** Everybody waits until one of three cards is taken. */
  setThreeBuffPage(pools: readonly number[], guest?: number): void {
    this.choices.offer(() => this.feast.cards(pools, guest));
  }

  winGame(): void {
    this.feast.kingPlays('die');
    this.stillTime = ENDS.won;
    this.finish(true);
  }

  loseGame(): void {
    this.stillTime = ENDS.lost;
    this.finish(false);
  }

  // ------------------------------------------------------------------------------------------ the party

  override addHero(id: number): Hero | null {
    const hero = super.addHero(id);
    // A hero who was refused is null and brings the party nothing.
    if (hero) this.party.getBallSkill(hero);
    return hero;
  }

  protected override createHero(...[row, place]: [row: Hero['row'], place: number]): Hero {
    return new HUGE_Hero(this, row, place);
  }

  override heroMove(dx: number): void {
    // In a window 750 wide the edge is 375 - 45 = 330, so a push of 30 from 320 ends at 330. The
    // wedge isn't counted here, unlike in checkOverSide.
    const edge = engine.view.width / 2 - EDGE;
    this.x = Math.max(-edge, Math.min(edge, this.x + dx));
  }

  /** Whoever has joined must be seen. */
  protected override checkOverSide(): void {
    const reach = Math.max(...WEDGE.slice(0, this.heroes.length).map(({ x }) => x));
    const edge = engine.view.width / 2 - EDGE - reach;
    this.x = Math.max(-edge, Math.min(edge, this.x));
  }

  muzzle({ place }: Hero): Vec2 {
    const { x, y } = WEDGE[place]!;
    return { x: this.x + x + MUZZLE.x, y: TABLE.party + y + MUZZLE.y };
  }

  // ------------------------------------------------------------------------------------------ what hits the king

  protected climb(_x: number, y: number): number {
    return -y;
  }

  /** Bullets are spent on him whether or not they count. */
  checkCollider(shot: Shot, { damage, isCrit }: HitRoll): number {
    const { king, party } = this;
    shot.penetrate = 0;
    if (!king.canBeAttack) return KING;
    const whole = Math.floor(damage);
    // drinkBlood is the chance, drinkBloodEffect the share of the damage: 25 at a share of 0.1
    // heals 3, rounded up. Without the test for 0, a roll of exactly 0 would heal a party that
    // doesn't drink.
    if (party.drinkBlood > 0 && engine.random() <= party.drinkBlood)
      party.playerAddHP(Math.ceil(whole * party.drinkBloodEffect));
    this.doDamage(whole, shot, isCrit);
    return KING;
  }

  /** Skills count at any time. */
  checkSkillCollider(damage: number): void {
    this.doDamage(damage, { x: 0, y: TABLE.king });
  }

  private doDamage(damage: number, { x, y }: Vec2, isCrit = false): void {
    const whole = Math.floor(damage);
    this.view.hurt(whole, x, y, isCrit, false);
    // Comes before the life is taken, so that whatever the hit sets off finds the king's new
    // strength. The whole blow counts, even what goes beyond his life.
    this.setHurtTotal(whole);
    this.king.setEnemyHurt(whole);
  }

  /** The more he has taken, the harder he strikes. */
  private setHurtTotal(damage: number): void {
    this.hurtTotal += damage;
    // One blow can end several rounds. With rows of 100 and 200 and a total of 350, the first ends
    // at 100 and the second at 300, and the king keeps the second row's strength. After the last
    // row his values stay as they are.
    for (;;) {
      const row = this.tables.getLevelCfgByID(this.round);
      if (!row || this.hurtTotal < this.hurtBefore + row.BossHp) return;
      this.hurtBefore += row.BossHp;
      this.king.boss_attack = row.BossAtt;
      this.king.boss_coefficient = row.BossCoefficient;
      this.round++;
    }
  }

  aim(): Vec2 {
    return { x: 0, y: TABLE.king };
  }
  mateAim(): Vec2 {
    return this.aim();
  }
  protected skillStrikes(_hero: Hero, damage: number): void {
    this.checkSkillCollider(damage);
  }

  override useMate(mate: Mate): boolean {
    // While the ball is locked, the base class isn't asked at all, and the caller gets false.
    return !this.party.isBallLock && super.useMate(mate);
  }
  protected mateStrikes(mate: Mate, damage: number): void {
    // The damage was worked out before this call, so what changes here can't alter the strike
    // under way.
    strengthenPair(mate);
    this.checkSkillCollider(damage);
  }
}
