import { prefab } from '@/engine';
import { QQUIBusinessGold } from '@/worlds/goose/screens/QQUIBusinessGold';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() => dress(PICNIC, videoOffer('QQUIBusinessGold', QQUIBusinessGold, '金币不足', 'coinChest')));
