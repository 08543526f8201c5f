import { prefab } from '@/engine';
import { QQUIDungeonSel } from '@/worlds/goose/screens/QQUIDungeonSel';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() => dress(PICNIC, dungeonSel('QQUIDungeonSel', QQUIDungeonSel, '副本', ['key', 'key', 'key'])));
