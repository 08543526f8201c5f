/*
 * Opens the shared daily sign-in with the main world's profile.
 */
import { DailySign } from '../../shared/gifts/DailySign';
import { mainProfile } from '../mainProfile';

export class UIVentrelSign extends DailySign {
  protected readonly world = mainProfile;
}
