/*
 * Runs the shared home screen for the card world, and tracks `card_enter` at each start, ahead of
 * the shared start.
 */
import { TrackId } from '@/player';
import { WorldHome } from '../../shared/hub/WorldHome';
import { CardEvolutionABCtrlMgr } from '../CardEvolutionABCtrlMgr';
import { cardProfile } from '../cardProfile';

/** The card world's home screen. */
export class UICardEvolutionHome extends WorldHome {
  protected readonly world = cardProfile;

  override start(): void {
    CardEvolutionABCtrlMgr.getInstance().track(TrackId.card_enter);
    super.start();
  }
}
