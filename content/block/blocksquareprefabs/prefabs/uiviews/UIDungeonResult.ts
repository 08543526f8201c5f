import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { dungeonResult } from '@content/main/prefabs/parts/dungeonResult';
import { prefab } from '@/engine';
import { UIBlockDungeonResult } from '@/worlds/block/screens/UIBlockDungeonResult';

export default prefab(() => dress(BLOCKS, dungeonResult('UIBlockDungeonResult', UIBlockDungeonResult)));
