/*
 * Plays the slot game as one of the lane games: SlotRun tells the shared LaneRun when a spin is
 * possible and carries it out. play prepares the seed and sets the tables before it creates the
 * game data.
 */
import tables from '@content/games/slot/SlotEvlotuionCfgs/tables/GameJsonCfg';
import { spinSeconds } from '@/games/slot/reels';
import { SlotEvoluGameData } from '@/games/slot/SlotEvoluGameData';
import { SlotEvolutionDataMgr } from '@/games/slot/SlotEvolutionDataMgr';
import { LaneRun, type Order, type Played, prepare } from '../lanegames/LaneRun';

class SlotRun extends LaneRun<SlotEvoluGameData> {
  protected get chance() {
    const { game } = this;
    if (game.isSpining || game.canChooseBuffTime > 0) return 'watch';
    // A spin is possible as soon as the smallest bet can be paid.
    return game.profile.progress.getDiceMuscle() >= game.costOf(1) ? 'tap' : 'none';
  }

  protected tap(): void {
    const { game } = this;
    const meat = game.profile.progress.getDiceMuscle();
    const wanted = this.habit.bet(game, meat);
    // Falls back to the smallest bet when the wanted one costs more than there is.
    const bet = meat >= game.costOf(wanted) ? wanted : 1;
    const faces = game.spin(bet);
    // A refused spin counts neither as a throw nor as a triple.
    if (!faces) return;
    this.throws++;
    if (game.reels.isTriple) this.triples++;
    this.eyes.afterwards(spinSeconds(game.profile.tables, faces), () => game.showDice(faces, bet));
  }
}

export async function play(order: Order): Promise<Played> {
  await prepare(order.seed);
  SlotEvolutionDataMgr.getInstance().data = tables.GameJsonCfg;
  return new SlotRun(new SlotEvoluGameData(), order).play();
}
