/*
 * Edits riches through the shared editor, for the goose world.
 */
import { RichesEditor } from '../../shared/debug/RichesEditor';
import { gooseProfile } from '../gooseProfile';

export class QQUIGM extends RichesEditor {
  protected readonly world = gooseProfile;
}
