import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { shopPanel } from '@content/main/prefabs/parts/older/lists';
import { prefab } from '@/engine';
import { QQShopCtrl } from '@/worlds/goose/older/QQShopCtrl';

export default prefab(() => dress(PICNIC, shopPanel('QQShopCtrl', QQShopCtrl)));
