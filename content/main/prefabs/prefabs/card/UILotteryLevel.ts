import { prefab } from '@/engine';
import { UILotteryLevel } from '@/worlds/main/cards/UILotteryLevel';
import { lotteryLevel } from '../../parts/gifts/cardScreens';

export default prefab(() => lotteryLevel('UILotteryLevel', UILotteryLevel));
