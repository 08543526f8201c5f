import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { gameResult } from '@content/main/prefabs/parts/gameResult';
import { prefab } from '@/engine';
import { QQUIGameResult } from '@/worlds/goose/screens/QQUIGameResult';

export default prefab(() => dress(PICNIC, gameResult('QQUIGameResult', QQUIGameResult)));
