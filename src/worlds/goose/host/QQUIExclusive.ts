/*
 * Offers the shared feed gift under the goose world's profile.
 */
import { FeedGift } from '../../shared/host/FeedGift';
import { gooseProfile } from '../gooseProfile';

export class QQUIExclusive extends FeedGift {
  protected readonly world = gooseProfile;
}
