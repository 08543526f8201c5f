/*
 * Shows the shared card details with the goose world's profile.
 */
import { CardInfo } from '../../shared/cards/CardInfo';
import { gooseProfile } from '../gooseProfile';

export class QQUIDrawCardInfo extends CardInfo {
  protected readonly world = gooseProfile;
}
