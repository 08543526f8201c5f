/*
 * Plays whole runs of the digging game with two tasks side by side: the drill is worked in `turn`,
 * while soldiers are bought in `tap`. For each dig the player compares some random angles, settles
 * on one with an error, and digs when the swinging drill passes it. How many angles he compares,
 * how far he errs and whether he buys and picks gifts with a plan depend on his skill.
 */
import tables from '@content/games/dig/DigEvlotuionCfgs/tables/GameJsonCfg';
import { shapes } from '@content/games/dig/DigEvolutionImgs/ores';
import { engine } from '@/engine';
import { DigEvoluGameData } from '@/games/dig/DigEvoluGameData';
import { DigEvolutionDataMgr } from '@/games/dig/DigEvolutionDataMgr';
import { LaneRun, type Order, type Played, prepare } from '../lanegames/LaneRun';
import { worthOfDig } from './aim';

/**
 * Half a frame of the run, so `turn` steps the mine twice per frame; its bound of half a step
 * keeps rounding from adding a third.
 */
const STEP = 1 / 60;

/** How somebody digs and fights. */
interface Skill {
  /** Angles that he compares before a tap. */
  readonly looks: number;
  /** Degrees by which he misses. */
  readonly miss: number;
  /** A shield in front, archers behind, and nothing thrown away on an empty lane. */
  readonly knows: boolean;
}

const SKILLS: Record<string, Skill> = {
  beginner: { looks: 2, miss: 6, knows: false },
  average: { looks: 6, miss: 4, knows: true },
  good: { looks: 16, miss: 2, knows: true },
};
/** The best gifts first: an age, a dig, better hauls, a longer rope. */
const WISHES = [10701, 18001, 180001, 10504, 10503, 10502, 10304, 10303, 10302, 10501, 10301, 14002, 14001];

class DigRun extends LaneRun<DigEvoluGameData> {
  protected override readonly longestRun = 3000;
  private readonly skill = SKILLS[this.habit.name]!;
  private aim: number | null = null;

  protected override begin(): void {
    super.begin();
    this.game.mine.useShapes(shapes);
    this.game.startDigState();
  }

  protected get chance() {
    const { game } = this;
    if (!game.isRunning) return 'watch';
    return game.recruits.some((recruit) => !game.coverOf(recruit)) ? 'tap' : 'none';
  }

  /** The mole, as long as the lane stands still. */
  protected override turn(dt: number): void {
    const { mine } = this.game;
    for (let time = dt; mine.isOpen && time > STEP / 2; time -= STEP) {
      const before = mine.drill.angle;
      mine.step(STEP);
      if (mine.isDigging || !mine.digTimes) continue;
      this.aim ??= this.takeAim();
      // The product stays positive while both angles lie on the same side of the aim. From 10 to
      // 12 with the aim at 11 it is -1, and he digs; with the aim at 20 it is 80, and he waits.
      if ((before - this.aim) * (mine.drill.angle - this.aim) > 0) continue;
      this.aim = null;
      this.throws++;
      mine.dig();
    }
  }

  private takeAim(): number {
    const { looks, miss } = this.skill;
    const random = () => engine.random();
    const angles = Array.from({ length: looks }, () => 120 * random() - 60);
    const worth = angles.map((angle) => worthOfDig(this.game.mine, angle));
    const best = angles[worth.indexOf(Math.max(...worth))]!;
    // Three draws added up make small errors likelier than large ones. A miss of 6 gives at most
    // about 10.35 degrees either way, before the angle is held within 59.
    return Math.max(-59, Math.min(59, best + miss * (random() + random() + random() - 1.5) * 1.15));
  }

  protected tap(): void {
    const { game } = this;
    // Types count from 1, recruits from 0. They are tried in order until one purchase succeeds.
    const buy = (...types: number[]): boolean =>
      types.some((type) => !game.coverOf(game.recruits[type - 1]!) && game.buy(type - 1));
    if (!this.skill.knows) {
      buy(1 + Math.floor(3 * game.random()));
      return;
    }
    const { ourSideList: own, enemyList: foes } = game;
    const strength = (list: typeof own) => list.reduce((sum, { hp, attack }) => sum + Math.sqrt(hp * attack), 0);
    // Holds back when clearly ahead: 80 against 60 is more than 75, so nothing is bought.
    if (!foes.length || strength(own) > 1.25 * strength(foes)) return;
    const shields = own.filter(({ cfg }) => cfg.kind !== 2).length;
    if (shields <= own.length - shields) buy(3, 1);
    else buy(2, 3, 1);
  }

  protected override offer(pool: readonly number[]): number[] {
    return this.game.drawGifts(pool);
  }

  protected override pick(offer: readonly number[]): number {
    // Falls back on the habit's own choice when no wish is on offer.
    return (this.skill.knows && WISHES.find((id) => offer.includes(id))) || super.pick(offer);
  }
}

export async function play(order: Order): Promise<Played> {
  await prepare(order.seed);
  DigEvolutionDataMgr.getInstance().data = tables.GameJsonCfg;
  return new DigRun(new DigEvoluGameData(), order).play();
}
