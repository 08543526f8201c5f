import { prefab } from '@/engine';
import { UIBlockDungeonResult } from '@/worlds/block/screens/UIBlockDungeonResult';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { dungeonResult } from '../../../prefabs/parts/dungeonResult';

export default prefab(() => dress(BLOCKS, dungeonResult('UIBlockDungeonResult', UIBlockDungeonResult)));
