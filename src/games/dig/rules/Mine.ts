import { hit } from '@/engine';
import { Utils } from '@/framework';
import { Agenda } from '../../shared/Agenda';
import { drawSome } from '../../shared/draw';
import { enumDigEvolutionDiceParameterCfg as Parameter } from '../names';
import { DigState, Drill } from './Drill';
import { Formula, type Term } from './Formula';
import { MineView } from './MineView';
import { Ore } from './Ore';
import { DigItemState, DigItemType, type Shapes } from './ores';

const { Static, Catch, Moving, Complete } = DigItemState;
const { Catching, Returning, Pause } = DigState;

/** Pixels for a unit of depth. */
const DEPTH = 15;
/** The field lies so far below the rope's upper end. */
export const FIELD = -10;
const COLUMN = 150;
const FIRST_COLUMNS = 9;
const MORE_COLUMNS = 3;
const JITTER = 20;
/** Farther ores can't touch the drill. */
const NEAR = 220;
/** Degrees to both sides, and for each second. */
const SWING = { angle: 60, speed: 60 };

/** Seconds. `slide`: the window goes down to the mine, or up again. */
export const MINE_TIMES = { slide: 0.5, halt: 0.5, count: 0.1, roll: 1.2, over: 2 } as const;

/** A layer of the ground; depths in units. */
export interface MiningLayer {
  readonly depth: readonly [top: number, bottom: number];
  readonly depthOre: readonly { readonly id: number; readonly weight: number }[];
  readonly depthNum: number;
}

/** The battle for which is dug. */
export interface MineOwner {
  readonly miningList: readonly MiningLayer[];
  cardPoolQuality: number;
  /** Seconds of play. */
  played: number;
  readonly random: () => number;
  getOre(id: number): Ore['row'];
  getParameter<T = number>(id: number): T;
  /** Digs, reach and factor that gifts add; they are used up by it. */
  takeExtraDigs(): number;
  takeReach(): number;
  takeFactor(): number;
  /** The window has reached the mine. */
  startCurWave(): void;
  /** It is back at the lane. */
  endDig(): void;
  getDigReward(food: number): void;
  openUIBuff(): void;
}

/**
 * The mine below the lane. Somebody taps, the drill runs down along its rope, and what it brings up becomes food. Places
 * are seen from the rope's upper end, y up.
 */
export class Mine {
  readonly drill = new Drill(this);
  readonly formula = new Formula();
  view = new MineView();
  private shapes: Shapes = { ores: {}, drill: [], top: [] };
  ores: Ore[] = [];
  /** From the beginning of a phase until the window is back at the lane. */
  isOpen = false;
  /** From a tap until its haul is counted. */
  isDigging = false;
  /** Something has come up in this dig. */
  isCompleting = false;
  digTimes = 0;
  private readonly agenda = new Agenda();
  /** Degrees to which the rope swings; null while it hangs still. */
  private swingsTo: number | null = null;
  private isBack = false;

  constructor(private readonly owner: MineOwner) {}

  useShapes(shapes: Shapes): void {
    this.shapes = shapes;
    this.drill.outline = shapes.drill;
  }

  // ---------------------------------------------------------------------------------------------- a phase

  startDigState(): void {
    this.agenda.clear();
    this.isOpen = true;
    this.view.slide(true);
    this.agenda.in(MINE_TIMES.slide, () => this.owner.startCurWave());
    this.isDigging = this.isCompleting = false;
    this.digTimes = this.owner.getParameter(Parameter.InitialNum) + this.owner.takeExtraDigs();
    this.layOut();
    this.resetDownInfo();
    this.swing();
  }

  stopDigState(): void {
    this.view.slide(false);
    this.agenda.in(MINE_TIMES.slide, () => {
      this.isOpen = false;
      this.ores = [];
      this.view.laidOut();
      this.owner.endDig();
    });
  }

  private layOut(): void {
    this.ores = this.owner.miningList.flatMap((layer, k) => {
      const columns = FIRST_COLUMNS + MORE_COLUMNS * k;
      const places = drawSome(Utils.getRange(0, columns - 1), layer.depthNum);
      return places.map((column) => this.bury(layer, COLUMN * (column - columns / 2)));
    });
    this.view.laidOut();
  }

  private bury({ depth: [top, bottom], depthOre }: MiningLayer, x: number): Ore {
    const { owner } = this;
    const row = owner.getOre(Utils.weight_rand(depthOre).id);
    const ore = new Ore(row, bottom, this.shapes.ores[row.icon1] ?? [], owner.random);
    ore.x = x + Utils.randomRang(-JITTER, JITTER);
    ore.y = (-DEPTH * (top + bottom)) / 2 + Utils.randomRang(-JITTER, JITTER) + FIELD;
    ore.angle = Utils.randomRang(-90, 90);
    return ore;
  }

  // ---------------------------------------------------------------------------------------------- the rope

  private swing(): void {
    this.swingsTo = this.drill.angle >= 0 ? -SWING.angle : SWING.angle;
  }

  private turn(dt: number): void {
    const { drill, swingsTo } = this;
    if (swingsTo === null) return;
    const rest = swingsTo - drill.angle;
    drill.angle += Math.sign(rest) * Math.min(Math.abs(rest), SWING.speed * dt);
    if (drill.angle === swingsTo) this.swing();
  }

  /** A tap. False when the drill is on its way, or may not dig any more. */
  dig(): boolean {
    if (this.isDigging || this.digTimes <= 0) return false;
    this.digTimes--;
    this.isDigging = true;
    this.isBack = false;
    this.swingsTo = null;
    this.drill.startDig();
    return true;
  }

  /** While a gift is chosen. */
  setPause(isPaused: boolean): void {
    if (isPaused) {
      this.drill.pause();
      this.view.paused();
    } else this.agenda.in(MINE_TIMES.halt, () => this.drill.startReturnDig());
  }

  step(dt: number): void {
    if (this.drill.state !== Pause) this.owner.played += dt;
    this.agenda.pass(dt);
    this.turn(dt);
    this.drill.step(dt);
    if (this.isDigging) for (const ore of this.ores) this.test(ore);
  }

  // ---------------------------------------------------------------------------------------------- the ores

  private test(ore: Ore): void {
    const { drill } = this;
    if (drill.state !== Catching && drill.state !== Returning) return;
    const isComing = drill.state === Returning;
    if (ore.state === (isComing ? Catch : Static)) {
      if (!this.isTouched(ore)) return;
      if (isComing) drill.addMovingGoldItem(ore);
      else drill.addGoldItem(ore);
    } else if (isComing && ore === drill.lastMovingItem) this.takeNeighbours(ore);
    if (isComing && ore.state === Moving && this.isUp(ore)) this.completeGoldItem(ore);
  }

  private isTouched(ore: Ore): boolean {
    const { drill } = this;
    return Math.abs(ore.x - drill.x) < NEAR && Math.abs(ore.y - drill.y) < NEAR && drill.touches(ore);
  }

  private takeNeighbours(ore: Ore): void {
    const { drill } = this;
    const outline = ore.outlineIn(drill);
    for (const other of drill.goldItemArr)
      if (hit.polygonPolygon(outline, other.outlineIn(null))) drill.addMovingGoldItem(other);
  }

  /** Whatever the drill still carries when it is at rest is up, however low it hangs. */
  private isUp(ore: Ore): boolean {
    return this.drill.isAtRest || hit.polygonPolygon(this.shapes.top, ore.outlineIn(this.drill));
  }

  private completeGoldItem(ore: Ore): void {
    const { drill } = this;
    ore.state = Complete;
    this.remove(ore);
    this.isCompleting = true;
    this.addReward(ore);
    if (drill.state === Pause) return;
    drill.slowReturnDig();
    this.agenda.in(MINE_TIMES.halt, () => {
      if (drill.state !== Pause) drill.startReturnDig();
    });
  }

  private remove(ore: Ore): void {
    this.drill.removeMovingGoldItem(ore);
    this.ores = this.ores.filter((other) => other !== ore);
  }

  private addReward(ore: Ore): void {
    const { type, color } = ore.row;
    this.view.collected(ore, this.formula.add(type, color, ore.value));
    if (type === DigItemType.Buff) this.getBuff(ore.layer);
    else if (type === DigItemType.Bomb) this.explode(ore);
  }

  /** The deeper a chest lay, the better are its gifts. */
  private getBuff(layer: number): void {
    const { owner } = this;
    const limits = owner
      .getParameter<string>(Parameter.BoxDepthLevel)
      .split(';')
      .map((entry) => Number(entry.split(',')[1]));
    const quality = limits.filter((limit) => layer >= limit).length;
    owner.cardPoolQuality = Math.max(owner.cardPoolQuality, quality);
    owner.openUIBuff();
  }

  /** It takes the ore that hangs below it. */
  private explode(bomb: Ore): void {
    const victim = this.drill.movingItemArr.findLast(({ y }) => y < bomb.y) ?? null;
    if (victim) this.remove(victim);
    this.view.exploded(bomb, victim);
  }

  // ---------------------------------------------------------------------------------------------- what the drill tells

  caught(ore: Ore): void {
    this.view.caught(ore, this.drill.isFirstDig);
  }

  carried(ore: Ore): void {
    this.view.carried(ore);
  }

  /** The drill is back, once for each dig. */
  completeDigItem(): void {
    const { drill } = this;
    if (!drill.getMovingGoldItemArrIsEmpty() || !this.isDigging || this.isBack) return;
    this.isBack = true;
    drill.rest();
    this.agenda.in(MINE_TIMES.count, () => this.setRes());
    this.agenda.in(MINE_TIMES.over, () => this.endHaul());
  }

  private setRes(): void {
    const { totalRes } = this.formula;
    this.view.counted(totalRes);
    this.agenda.in(MINE_TIMES.roll, () => this.owner.getDigReward(totalRes));
  }

  private endHaul(): void {
    this.isCompleting = this.isDigging = false;
    this.resetDownInfo();
    this.formula.totalBuffMultiple += this.owner.takeFactor();
    this.view.changed('buff' satisfies Term);
    if (this.digTimes) this.swing();
    else this.stopDigState();
  }

  private resetDownInfo(): void {
    this.formula.reset();
    this.drill.onInit(DEPTH * this.owner.getParameter(Parameter.InitialDepth) + DEPTH * this.owner.takeReach());
    this.view.reset();
  }
}
