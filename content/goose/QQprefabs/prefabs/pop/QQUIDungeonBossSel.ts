import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { QQUIDungeonBossSel } from '@/worlds/goose/screens/QQUIDungeonBossSel';

export default prefab(() => dress(PICNIC, dungeonSel('QQUIDungeonBossSel', QQUIDungeonBossSel, 'Boss', ['bossKey'])));
