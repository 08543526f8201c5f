/*
 * Binds the shared feed present to the main world's profile.
 */
import { FeedGift } from '../../shared/host/FeedGift';
import { mainProfile } from '../mainProfile';

export class UIExclusive extends FeedGift {
  protected readonly world = mainProfile;
}
