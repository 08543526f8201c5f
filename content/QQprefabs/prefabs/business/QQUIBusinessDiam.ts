import { prefab } from '@/engine';
import { QQUIBusinessDiam } from '@/worlds/goose/screens/QQUIBusinessDiam';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() => dress(PICNIC, videoOffer('QQUIBusinessDiam', QQUIBusinessDiam, '宝石不足', 'gemChest')));
