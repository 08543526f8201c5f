import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { QQUIBusinessGold } from '@/worlds/goose/screens/QQUIBusinessGold';

export default prefab(() => dress(PICNIC, videoOffer('QQUIBusinessGold', QQUIBusinessGold, '金币不足', 'coinChest')));
