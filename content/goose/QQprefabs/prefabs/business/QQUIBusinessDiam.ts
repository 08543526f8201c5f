import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { QQUIBusinessDiam } from '@/worlds/goose/screens/QQUIBusinessDiam';

export default prefab(() => dress(PICNIC, videoOffer('QQUIBusinessDiam', QQUIBusinessDiam, '宝石不足', 'gemChest')));
