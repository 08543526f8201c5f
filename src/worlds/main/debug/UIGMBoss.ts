/*
 * Runs the shared boss editor on the main world's profile.
 */
import { BossEditor } from '../../shared/debug/BossEditor';
import { mainProfile } from '../mainProfile';

export class UIGMBoss extends BossEditor {
  protected readonly world = mainProfile;
}
