import { prefab } from '@/engine';
import { QQUILotteryLevel } from '@/worlds/goose/cards/QQUILotteryLevel';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { lotteryLevel } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(PICNIC, lotteryLevel('QQUILotteryLevel', QQUILotteryLevel)));
