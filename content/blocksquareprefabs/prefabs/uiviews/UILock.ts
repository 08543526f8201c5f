import { prefab } from '@/engine';
import { UIBlcokLock } from '@/worlds/block/screens/UIBlcokLock';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { unlocked } from '../../../prefabs/parts/unlocked';

export default prefab(() => dress(BLOCKS, unlocked('UIBlockLock', UIBlcokLock)));
