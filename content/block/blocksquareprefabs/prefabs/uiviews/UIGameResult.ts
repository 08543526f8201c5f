import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { gameResult } from '@content/main/prefabs/parts/gameResult';
import { prefab } from '@/engine';
import { UIBlockGameResult } from '@/worlds/block/screens/UIBlockGameResult';

export default prefab(() => dress(BLOCKS, gameResult('UIBlockGameResult', UIBlockGameResult)));
