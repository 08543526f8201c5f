import { prefab } from '@/engine';
import { QQUIDungeonResult } from '@/worlds/goose/screens/QQUIDungeonResult';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { dungeonResult } from '../../../prefabs/parts/dungeonResult';

export default prefab(() => dress(PICNIC, dungeonResult('QQUIDungeonResult', QQUIDungeonResult)));
