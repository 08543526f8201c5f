import { engine } from '@/engine';
import { emGearState, type VentrelGearCtrlData } from '@/gearboard';
import { enumVentrelGearType } from '@/player';
import { Agenda } from '../../shared/Agenda';
import { categoryOf } from '../../shared/categoryOf';
import { drawSome } from '../../shared/draw';
import { Battle } from '../../shooter/rules/Battle';
import { Choices } from '../../shooter/rules/Choices';
import { createPath } from '../../shooter/serpent/path';
import type { SerpentBox } from '../../shooter/serpent/SerpentBox';
import { SerpentLink } from '../../shooter/serpent/SerpentLink';
import type { CardRow, RuvuZerevu_DataMgr } from '../RuvuZerevu_DataMgr';
import { ball_chilunGame, EXPERIENCE } from './ball_chilunGame';
import { ball_JiBan } from './ball_JiBan';
import { ball_role } from './ball_role';
import { type DragonBoard, kindOf } from './DragonBoard';
import { DragonView } from './DragonView';
import { cellPlace, gapY, WALL, WIDTH } from './layout';
import { RuvuZerevu_Body } from './RuvuZerevu_Body';
import { AGES, RuvuZerevu_LevelCtrl } from './RuvuZerevu_LevelCtrl';

/** Row of "GearParameterCfg" with the serpent's speed. */
const SPEED = 18;
const SHOP = 'box_01';
const CARDS = 'box_02';
/** The first gears that the player is offered. */
const OPENING = [6, 7, 6];
/** Seconds between two soldiers of a full gear, and between twins. */
const BETWEEN = 0.1;
const TWIN = 0.5;
/** With more soldiers than this on the field a gear keeps its energy. */
const CROWD = 30;
const SCATTER = 80;
const TOOLS = { freeze: 12, morale: 14, meteor: 15 };
const FREEZE = 3;
const MORALE = 5;

const pathFor = (height: number) => createPath({ width: WIDTH, height, wall: WALL - height / 2, gapY: gapY(height) });

/** A full gear that puts out one thing after the other. */
interface Run {
  readonly gear: VentrelGearCtrlData;
  wait: number;
  made: number;
}

/** The gear dragon without a picture: a board of gears sends soldiers against the serpent. */
export class DragonBattle extends Battle {
  readonly serpent: RuvuZerevu_Body;
  readonly speed: number;
  readonly bonus = new ball_chilunGame();
  readonly ages: RuvuZerevu_LevelCtrl;
  readonly bonds: ball_JiBan;
  soldiers: ball_role[] = [];
  view = new DragonView();
  readonly link = new SerpentLink(
    this,
    () => {},
    (box) => this.reward(box),
  );
  private runs: Run[] = [];
  /** Effects that stand still in a pause. */
  private readonly effects = new Agenda();
  private readonly choices = new Choices(this);

  /** `height`: the window's. The board hangs on its lower edge, the serpent comes from the upper one. */
  constructor(
    readonly tables: RuvuZerevu_DataMgr,
    readonly board: DragonBoard,
    private height: number,
  ) {
    super();
    board.battle = this;
    this.ages = new RuvuZerevu_LevelCtrl(tables);
    this.ages.onLevelUp = () => this.view.levelUp();
    this.bonds = new ball_JiBan(this);
    this.speed = tables.getParameterByID(SPEED);
    this.serpent = new RuvuZerevu_Body(this.link, pathFor(height), tables.getLevelCfg(), this.speed);
    board.arrange();
  }

  /** The window has another height: everybody keeps his share of the way, or his place on the board. */
  resize(height: number): void {
    const place = this.serpent.follow(pathFor(height));
    const wall = WALL - this.height / 2;
    const lower = (height - this.height) / 2;
    this.height = height;
    for (const soldier of this.soldiers) soldier.y = soldier.y < wall ? soldier.y - lower : place(soldier.y);
  }

  /** The first choice. */
  start(): void {
    this.choices.offer(() => this.view.shop(OPENING, this.choices.made));
  }

  override setPaused(isPaused: boolean, by?: string): void {
    super.setPaused(isPaused, by);
    this.board.level.setState(this.isPaused ? emGearState.Pause : emGearState.Playing);
  }

  /** Like `later`, but it stands still in a pause. */
  after(seconds: number, fn: () => void): void {
    this.effects.in(seconds, fn);
  }

  /** The board's machine is run by whoever shows it. */
  protected step(dt: number): void {
    this.serpent.update(dt);
    this.bonds.update(dt);
    this.effects.pass(dt);
    this.putOut(dt);
    for (const soldier of this.soldiers) soldier.update(dt);
    const gone = this.soldiers.filter(({ role_status }) => role_status === 'gone');
    if (!gone.length) return;
    this.soldiers = this.soldiers.filter(({ role_status }) => role_status !== 'gone');
    for (const soldier of gone) this.view.left(soldier);
  }

  // ------------------------------------------------------------------------------------------ what gears put out

  startRun(gear: VentrelGearCtrlData): void {
    if (!this.runs.some((run) => run.gear === gear)) this.runs.push({ gear, wait: BETWEEN, made: 0 });
  }

  private putOut(dt: number): void {
    for (const run of this.runs) {
      run.wait -= dt;
      if (run.wait > 0) continue;
      run.wait += BETWEEN;
      if (this.isOver(run)) run.made = -1;
      else {
        run.made++;
        this.output(run.gear);
      }
    }
    this.runs = this.runs.filter(({ made }) => made >= 0);
  }

  private isOver({ gear, made }: Run): boolean {
    const isHere = this.board.grid.getGear(gear.gridIndex) === gear;
    return !isHere || !gear.isFullEnergy() || (made > 0 && this.soldiers.length > CROWD);
  }

  private output(gear: VentrelGearCtrlData): void {
    const { cfg } = gear;
    gear.resetEnergy();
    this.board.listener?.produced(gear);
    if (cfg.Type === enumVentrelGearType.Soldier) this.setNewSolider(gear, true);
    else if (cfg.ID === TOOLS.freeze) this.freeze();
    else if (cfg.ID === TOOLS.morale) this.cheer();
    else if (cfg.ID === TOOLS.meteor) this.view.meteors(() => this.meteor(cfg.EffectValue ?? 1));
  }

  private setNewSolider(gear: VentrelGearCtrlData, mayDouble: boolean): void {
    const age = this.board.ageOf(gear);
    const kind = kindOf(gear);
    const row = this.tables.getAtkCfgByIdAndAge(age, kind);
    if (!row) return;
    const { x, y } = cellPlace(gear.gridIndex, this.height);
    const aside = (engine.random() - 0.5) * SCATTER;
    const soldier = new ball_role(this, row, row.atk * this.markup(age), x + aside, y);
    this.soldiers.push(soldier);
    this.view.sentOut(soldier);
    const { soliderDouble } = this.bonus;
    if (mayDouble && engine.random() < soliderDouble[kind]! + soliderDouble[0])
      this.after(TWIN, () => this.setNewSolider(gear, false));
  }

  private markup(age: number): number {
    return this.tables.getAgeCfgById(age)?.AttributeMarkup ?? 1;
  }

  /** One attack of each soldier gear on the board, in the present age. */
  gearStrength(): number {
    const { level } = this.ages;
    const gears = this.board.grid.getGears().filter(({ cfg }) => cfg.Type === enumVentrelGearType.Soldier);
    const attacks = gears.map((gear) => this.tables.getAtkCfgByIdAndAge(level, kindOf(gear))?.atk ?? 0);
    return attacks.reduce((sum, atk) => sum + atk, 0) * this.markup(level);
  }

  private freeze(): void {
    if (this.serpent.iceState) return;
    this.serpent.iceState = true;
    this.view.frozen(true);
    this.after(FREEZE * this.bonus.freezeTimeBonus, () => {
      this.serpent.iceState = false;
      this.view.frozen(false);
    });
  }

  private cheer(): void {
    for (const soldier of this.soldiers) soldier.shiqi = MORALE * this.bonus.shiqiTimeBonus;
    this.view.morale();
  }

  private meteor(effect: number): void {
    this.hurtAll(this.gearStrength() * effect * this.bonus.yunshiHurtBonus);
  }

  hurtAll(damage: number): void {
    if (this.win === null) this.serpent.allScreenHurt(damage);
  }

  // ------------------------------------------------------------------------------------------ what boxes hold

  private reward({ boxIndex }: SerpentBox): void {
    const row = this.tables.getLevelCfgByID(boxIndex)!;
    const { choices } = this;
    this.ages.setLevelNum(row.dragonEXP * this.bonus.expBonus);
    if (!row.buffType) return;
    if (row.treasureType === SHOP) choices.offer(() => this.view.shop(this.drawGears(row.buffType), choices.made));
    if (row.treasureType === CARDS) choices.offer(() => this.view.cards(this.drawCards(row.buffType), choices.made));
  }

  /** Each place by itself: a gear may come twice, but three equal ones are no choice. */
  private drawGears(pool: number): number[] {
    const gears = this.tables.getChilunBuffPoolById(pool)?.buffPool ?? [];
    const drawn = [1, 2, 3].flatMap(() => gears[Math.floor(engine.random() * gears.length)] ?? []);
    const isChoice = new Set(drawn).size > 1 || new Set(gears).size < 2;
    return isChoice ? drawn : this.drawGears(pool);
  }

  private drawCards(pool: number): CardRow[] {
    const ids = this.tables.getBuffPoolById(pool)?.buffPool ?? [pool];
    const isOfUse = (id: number) => this.ages.level < AGES || categoryOf({ id }) !== EXPERIENCE;
    return drawSome(ids.filter(isOfUse), 3).flatMap((id) => this.tables.getBuffById(id) ?? []);
  }

  take({ id, buffParametric }: CardRow): void {
    this.bonus.setbuff(id, buffParametric);
    this.board.updateStrongValues();
  }
}
