import { prefab } from '@/engine';
import { UIBlockGameResult } from '@/worlds/block/screens/UIBlockGameResult';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { gameResult } from '../../../prefabs/parts/gameResult';

export default prefab(() => dress(BLOCKS, gameResult('UIBlockGameResult', UIBlockGameResult)));
