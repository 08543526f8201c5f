import { prefab } from '@/engine';
import { UILotteryReward } from '@/worlds/main/cards/UILotteryReward';
import { drawScreen } from '../../parts/gifts/cardScreens';

export default prefab(() => drawScreen('UILotteryReward', UILotteryReward));
