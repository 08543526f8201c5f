import { prefab } from '@/engine';
import { QQUILottery } from '@/worlds/goose/cards/QQUILottery';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { drawScreen } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(PICNIC, drawScreen('QQUILottery', QQUILottery)));
