import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { UIBlockBusinessGold } from '@/worlds/block/screens/UIBlockBusinessGold';

export default prefab(() =>
  dress(BLOCKS, videoOffer('UIBlockBusinessGold', UIBlockBusinessGold, '金币不足', 'coinChest')),
);
