import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { idleReward } from '@content/main/prefabs/parts/gifts/idle';
import { prefab } from '@/engine';
import { UIBlockOffLine } from '@/worlds/block/screens/UIBlockOffLine';

export default prefab(() => dress(BLOCKS, idleReward('UIBlockOffLine', UIBlockOffLine)));
