import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { dungeonResult } from '@content/main/prefabs/parts/dungeonResult';
import { prefab } from '@/engine';
import { QQUIDungeonResult } from '@/worlds/goose/screens/QQUIDungeonResult';

export default prefab(() => dress(PICNIC, dungeonResult('QQUIDungeonResult', QQUIDungeonResult)));
