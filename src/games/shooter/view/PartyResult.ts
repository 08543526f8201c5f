import { GameResult } from '../../shared/GameResult';
import type { Reached } from '../../shared/ReachedBar';
import { PartyRow } from './PartyRow';

/** The end of a run with heroes: whoever was there is in the picture. */
export abstract class PartyResult extends GameResult {
  /** `party`: names of their figures. */
  override init(isWin?: boolean, reached?: Reached, party: readonly string[] = []): void {
    super.init(isWin, reached);
    for (const row of this.node.getComponentsInChildren(PartyRow)) row.show(party);
  }
}
