import { prefab } from '@/engine';
import { UIBlockDungeonSel } from '@/worlds/block/screens/UIBlockDungeonSel';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() =>
  dress(BLOCKS, dungeonSel('UIBlockDungeonSel', UIBlockDungeonSel, '副本', ['key', 'key', 'key'])),
);
