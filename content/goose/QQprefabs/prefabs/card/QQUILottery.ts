import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { drawScreen } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { QQUILottery } from '@/worlds/goose/cards/QQUILottery';

export default prefab(() => dress(PICNIC, drawScreen('QQUILottery', QQUILottery)));
