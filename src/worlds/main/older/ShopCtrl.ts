/*
 * Runs the shared ShopPanel on the main world's profile.
 */
import { ShopPanel } from '../../shared/shop/ShopPanel';
import { mainProfile } from '../mainProfile';

export class ShopCtrl extends ShopPanel {
  protected readonly world = mainProfile;
}
