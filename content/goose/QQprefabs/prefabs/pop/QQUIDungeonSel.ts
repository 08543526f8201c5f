import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { QQUIDungeonSel } from '@/worlds/goose/screens/QQUIDungeonSel';

export default prefab(() => dress(PICNIC, dungeonSel('QQUIDungeonSel', QQUIDungeonSel, '副本', ['key', 'key', 'key'])));
