import { prefab } from '@/engine';
import { QQUIGameResult } from '@/worlds/goose/screens/QQUIGameResult';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { gameResult } from '../../../prefabs/parts/gameResult';

export default prefab(() => dress(PICNIC, gameResult('QQUIGameResult', QQUIGameResult)));
