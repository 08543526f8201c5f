/*
 * Binds the shared shortcut gift to the main world's profile.
 */
import { ShortcutGift } from '../../shared/host/ShortcutGift';
import { mainProfile } from '../mainProfile';

export class UIDesktop extends ShortcutGift {
  protected readonly world = mainProfile;
}
