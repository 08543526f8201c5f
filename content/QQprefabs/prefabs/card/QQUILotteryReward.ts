import { prefab } from '@/engine';
import { QQUILotteryReward } from '@/worlds/goose/cards/QQUILotteryReward';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { drawScreen } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(PICNIC, drawScreen('QQUILotteryReward', QQUILotteryReward)));
