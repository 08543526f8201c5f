import { GOOSE_BOARD } from '@content/goose/QQprefabs/board';
import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { boardScreen } from '@content/main/prefabs/parts/boardScreen';
import { prefab } from '@/engine';
import { QQVentrelGame } from '@/worlds/goose/gears/QQVentrelGame';

export default prefab(() => dress(PICNIC, boardScreen('QQVentrelGame', QQVentrelGame, GOOSE_BOARD)));
