/*
 * Runs the shared wave editor on the main world's profile.
 */
import { WaveEditor } from '../../shared/debug/WaveEditor';
import { mainProfile } from '../mainProfile';

export class UIGM1 extends WaveEditor {
  protected readonly world = mainProfile;
}
