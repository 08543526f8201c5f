import { prefab } from '@/engine';
import { UIBlockDungeonBossSel } from '@/worlds/block/screens/UIBlockDungeonBossSel';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() =>
  dress(BLOCKS, dungeonSel('UIBlockDungeonBossSel', UIBlockDungeonBossSel, 'Boss', ['bossKey'])),
);
