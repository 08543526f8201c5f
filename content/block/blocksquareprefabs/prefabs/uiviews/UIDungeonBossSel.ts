import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { UIBlockDungeonBossSel } from '@/worlds/block/screens/UIBlockDungeonBossSel';

export default prefab(() =>
  dress(BLOCKS, dungeonSel('UIBlockDungeonBossSel', UIBlockDungeonBossSel, 'Boss', ['bossKey'])),
);
