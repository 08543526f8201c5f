/*
 * Edits waves through the shared editor, for the goose world.
 */
import { WaveEditor } from '../../shared/debug/WaveEditor';
import { gooseProfile } from '../gooseProfile';

export class QQUIGM1 extends WaveEditor {
  protected readonly world = gooseProfile;
}
