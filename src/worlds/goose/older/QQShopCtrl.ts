/*
 * Opens the shared ShopPanel on the goose world's profile.
 */
import { ShopPanel } from '../../shared/shop/ShopPanel';
import { gooseProfile } from '../gooseProfile';

export class QQShopCtrl extends ShopPanel {
  protected readonly world = gooseProfile;
}
