import { prefab } from '@/engine';
import { UIBlockBusinessGold } from '@/worlds/block/screens/UIBlockBusinessGold';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() =>
  dress(BLOCKS, videoOffer('UIBlockBusinessGold', UIBlockBusinessGold, '金币不足', 'coinChest')),
);
