/*
 * Runs the shared riches editor on the main world's profile.
 */
import { RichesEditor } from '../../shared/debug/RichesEditor';
import { mainProfile } from '../mainProfile';

export class UIGM extends RichesEditor {
  protected readonly world = mainProfile;
}
