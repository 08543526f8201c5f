import { engine } from '@/engine';
import type { LaneGame } from '@/games/lanegame/rules/LaneGame';
import { Agenda } from '@/games/shared/Agenda';
import { drawSome } from '@/games/shared/draw';
import { type LaneBattle, LaneView } from '@/lane';
import { startPlayer } from '@/player/testing/startPlayer';
import { HABITS, type Habit } from './players';

export interface Order {
  habit: string;
  seed: number;
}

export interface Played extends Order {
  /** Null: it had no end. */
  win: boolean | null;
  seconds: number;
  throws: number;
  triples: number;
  gifts: number;
  ages: readonly [own: number, enemy: number];
  /** The enemy's last level. */
  level: number;
  /** The longest time in which there was nothing to tap. */
  idle: number;
}

const FRAME = 1 / 30;

/** Hears what a player would see. */
class Eyes extends LaneView {
  win: boolean | null = null;
  isChoiceDue = false;
  private readonly agenda = new Agenda();

  constructor(game: () => LaneBattle) {
    super(game);
  }

  override levelUp(): void {
    this.isChoiceDue = true;
  }

  override finished(win: boolean): void {
    this.win = win;
  }

  override afterwards(time: number, fn: () => void): void {
    this.agenda.in(time, fn);
  }

  pass(dt: number): void {
    this.agenda.pass(dt);
  }
}

/** A run of a small game from its first wave to the end. What is done at its machine is `act`. */
export abstract class LaneRun<G extends LaneGame> {
  protected readonly habit: Habit;
  /** Seconds after which a run has no end. */
  protected readonly longestRun: number = 900;
  protected readonly eyes: Eyes;
  protected throws = 0;
  protected triples = 0;
  private gifts = 0;
  private seconds = 0;
  private idle = 0;
  private longest = 0;
  private tapIn: number;

  constructor(
    protected readonly game: G,
    private readonly order: Order,
  ) {
    this.habit = HABITS.find(({ name }) => name === order.habit)!;
    this.eyes = new Eyes(() => game);
    game.view = this.eyes;
    this.tapIn = this.reaction();
  }

  /** What there is to do: a tap, a machine to watch, or nothing. */
  protected abstract readonly chance: 'tap' | 'watch' | 'none';
  protected abstract tap(): void;
  /** Time for a machine that moves by itself. */
  protected turn(_dt: number): void {}

  protected begin(): void {
    this.game.showOwnBase();
    this.game.initData();
  }

  play(): Played {
    const { game, eyes } = this;
    this.begin();
    for (; eyes.win === null && this.seconds < this.longestRun; this.seconds += FRAME) {
      game.step(FRAME);
      eyes.pass(FRAME);
      this.turn(FRAME);
      if (eyes.isChoiceDue) this.choose();
      this.hand(FRAME);
    }
    const { win } = eyes;
    const { throws, triples, gifts, seconds, longest: idle } = this;
    const { level, ourSideBaseID, enemyBaseID } = game;
    const ages = [ourSideBaseID, enemyBaseID] as const;
    return { ...this.order, win, seconds, throws, triples, gifts, idle, level, ages };
  }

  private hand(dt: number): void {
    const { chance } = this;
    this.idle = chance === 'none' ? this.idle + dt : 0;
    this.longest = Math.max(this.longest, this.idle);
    if (chance !== 'tap') return;
    this.tapIn -= dt;
    if (this.tapIn > 0) return;
    this.tapIn = this.reaction();
    this.tap();
  }

  private reaction(): number {
    const [from, to] = this.habit.delay;
    return from + engine.random() * (to - from);
  }

  private choose(): void {
    const { game, eyes } = this;
    eyes.isChoiceDue = false;
    const useless = game.useless();
    const pool = game.profile.tables.getBuffPool(game.cardPoolQuality)!.buffPool.filter((id) => !useless.includes(id));
    const gift = this.pick(this.offer(pool));
    if (gift) this.gifts++;
    game.takeGifts(gift ? [gift] : []);
  }

  protected offer(pool: readonly number[]): number[] {
    return drawSome(pool, 3);
  }

  protected pick(offer: readonly number[]): number {
    return this.habit.pick(this.game, offer);
  }
}

/** The engine without a picture, and a game's tables. */
export async function prepare(seed: number): Promise<void> {
  await startPlayer({ tables: {} });
  engine.seed(seed);
}
