import { prefab } from '@/engine';
import { UIBlockOffLine } from '@/worlds/block/screens/UIBlockOffLine';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { idleReward } from '../../../prefabs/parts/gifts/idle';

export default prefab(() => dress(BLOCKS, idleReward('UIBlockOffLine', UIBlockOffLine)));
