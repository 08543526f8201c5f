/*
 * Edits bosses through the shared editor, for the goose world.
 */
import { BossEditor } from '../../shared/debug/BossEditor';
import { gooseProfile } from '../gooseProfile';

export class QQUIGMBoss extends BossEditor {
  protected readonly world = gooseProfile;
}
