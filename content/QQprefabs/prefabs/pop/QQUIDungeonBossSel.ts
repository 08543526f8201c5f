import { prefab } from '@/engine';
import { QQUIDungeonBossSel } from '@/worlds/goose/screens/QQUIDungeonBossSel';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() => dress(PICNIC, dungeonSel('QQUIDungeonBossSel', QQUIDungeonBossSel, 'Boss', ['bossKey'])));
