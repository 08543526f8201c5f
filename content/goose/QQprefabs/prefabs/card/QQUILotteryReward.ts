import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { drawScreen } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { QQUILotteryReward } from '@/worlds/goose/cards/QQUILotteryReward';

export default prefab(() => dress(PICNIC, drawScreen('QQUILotteryReward', QQUILotteryReward)));
