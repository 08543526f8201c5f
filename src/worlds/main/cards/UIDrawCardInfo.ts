/*
 * Runs the shared card details on the main world's profile.
 */
import { CardInfo } from '../../shared/cards/CardInfo';
import { mainProfile } from '../mainProfile';

export class UIDrawCardInfo extends CardInfo {
  protected readonly world = mainProfile;
}
