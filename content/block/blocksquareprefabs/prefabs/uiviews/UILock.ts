import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { unlocked } from '@content/main/prefabs/parts/unlocked';
import { prefab } from '@/engine';
import { UIBlcokLock } from '@/worlds/block/screens/UIBlcokLock';

export default prefab(() => dress(BLOCKS, unlocked('UIBlockLock', UIBlcokLock)));
