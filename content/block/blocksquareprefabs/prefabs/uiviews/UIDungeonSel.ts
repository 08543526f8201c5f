import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { UIBlockDungeonSel } from '@/worlds/block/screens/UIBlockDungeonSel';

export default prefab(() =>
  dress(BLOCKS, dungeonSel('UIBlockDungeonSel', UIBlockDungeonSel, '副本', ['key', 'key', 'key'])),
);
