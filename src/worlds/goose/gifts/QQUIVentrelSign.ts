/*
 * Runs the shared daily sign-in on the goose world's profile.
 */
import { DailySign } from '../../shared/gifts/DailySign';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelSign extends DailySign {
  protected readonly world = gooseProfile;
}
