import { prefab } from '@/engine';
import { UIBlockBusinessDiam } from '@/worlds/block/screens/UIBlockBusinessDiam';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() =>
  dress(BLOCKS, videoOffer('UIBlockBusinessDiam', UIBlockBusinessDiam, '宝石不足', 'gemChest')),
);
