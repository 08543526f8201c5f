/*
 * Ends a dice battle with the shared result screen, then dresses its dice like the first die of
 * the battle view. Without a view or a loaded look, the skeletons keep what they have.
 */
import { Skeleton } from '@/engine';
import { GameResult } from '../shared/GameResult';
import type { Reached } from '../shared/ReachedBar';
import { DiceEvoluGameCtrl } from './DiceEvoluGameCtrl';
import { VivaRarazevezApp } from './VivaRarazevezApp';

/** The dice are those of the age that was reached. */
export class VivaRarazevezUIResult extends GameResult {
  protected readonly app = VivaRarazevezApp.instance;

  override init(isWin?: boolean, reached?: Reached): void {
    super.init(isWin, reached);
    const look = DiceEvoluGameCtrl.instance1?.ndGame.spDice1.data;
    if (!look) return;
    // The path prefix picks out the dice; other skeletons on the screen keep their data.
    for (const puppet of this.node.getComponentsInChildren(Skeleton))
      if (puppet.data?.path.startsWith('dice/')) puppet.data = look;
  }
}
