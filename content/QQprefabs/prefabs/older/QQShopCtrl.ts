import { prefab } from '@/engine';
import { QQShopCtrl } from '@/worlds/goose/older/QQShopCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { shopPanel } from '../../../prefabs/parts/older/lists';

export default prefab(() => dress(PICNIC, shopPanel('QQShopCtrl', QQShopCtrl)));
