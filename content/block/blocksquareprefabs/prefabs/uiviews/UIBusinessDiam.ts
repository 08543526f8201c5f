import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { UIBlockBusinessDiam } from '@/worlds/block/screens/UIBlockBusinessDiam';

export default prefab(() =>
  dress(BLOCKS, videoOffer('UIBlockBusinessDiam', UIBlockBusinessDiam, '宝石不足', 'gemChest')),
);
