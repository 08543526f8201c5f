import { prefab } from '@/engine';
import { ShopCtrl } from '@/worlds/main/older/ShopCtrl';
import { shopPanel } from '../../parts/older/lists';

export default prefab(() => shopPanel('ShopCtrl', ShopCtrl));
