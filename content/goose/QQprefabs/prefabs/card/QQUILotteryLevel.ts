import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { lotteryLevel } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { QQUILotteryLevel } from '@/worlds/goose/cards/QQUILotteryLevel';

export default prefab(() => dress(PICNIC, lotteryLevel('QQUILotteryLevel', QQUILotteryLevel)));
