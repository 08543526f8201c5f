import { prefab } from '@/engine';
import { QQVentrelGame } from '@/worlds/goose/gears/QQVentrelGame';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { boardScreen } from '../../../prefabs/parts/boardScreen';
import { GOOSE_BOARD } from '../../../QQprefabs/board';

export default prefab(() => dress(PICNIC, boardScreen('QQVentrelGame', QQVentrelGame, GOOSE_BOARD)));
