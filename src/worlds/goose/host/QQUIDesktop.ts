import { ShortcutGift } from '../../shared/host/ShortcutGift';
import { gooseProfile } from '../gooseProfile';

export class QQUIDesktop extends ShortcutGift {
  protected readonly world = gooseProfile;
}
