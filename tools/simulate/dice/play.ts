/*
 * Plays whole runs of the dice game, where a tap throws as soon as `diceTime` is below zero. The
 * tables are set and the engine is seeded before the run is built, since its constructor already
 * draws a random delay.
 */
import tables from '@content/games/dice/DiceEvlotuionCfgs/tables/GameJsonCfg';
import { DiceEvoluGameData } from '@/games/dice/DiceEvoluGameData';
import { VivaRarazevezDataMgr } from '@/games/dice/VivaRarazevezDataMgr';
import { type Faces, Throw } from '@/games/lanegame/rules/Throw';
import { LaneRun, type Order, type Played, prepare } from '../lanegames/LaneRun';

/** Seconds from the tap until the dice are read. */
const READ = 1.2;

class DiceRun extends LaneRun<DiceEvoluGameData> {
  private readonly dice = new Throw(this.game);

  protected get chance() {
    return this.game.diceTime < 0 ? 'tap' : 'none';
  }

  protected tap(): void {
    const { game, dice } = this;
    game.diceTime = game.diceTimeMax;
    const faces: Faces = dice.draw();
    this.throws++;
    if (dice.isTriple) this.triples++;
    // The faces are drawn at once but paid 1.2 seconds later, on the clock of the run's own
    // frames; a run that ends sooner never pays them.
    this.eyes.afterwards(READ, () => dice.pay(faces));
  }
}

export async function play(order: Order): Promise<Played> {
  await prepare(order.seed);
  VivaRarazevezDataMgr.getInstance().data = tables.GameJsonCfg;
  return new DiceRun(new DiceEvoluGameData(), order).play();
}
