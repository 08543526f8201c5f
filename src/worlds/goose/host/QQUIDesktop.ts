/*
 * Offers the shared shortcut gift to the geese, once instead of daily.
 */
import { ShortcutGift } from '../../shared/host/ShortcutGift';
import { gooseProfile } from '../gooseProfile';

export class QQUIDesktop extends ShortcutGift {
  protected readonly world = gooseProfile;

  /** The geese pay once, on every host. */
  protected override get isDaily(): boolean {
    return false;
  }

  /**
   * With no daily renewal, taken means used up for good.
   */
  protected override get isUsedUp(): boolean {
    return this.isTaken;
  }
}
