import { prefab } from '@/engine';
import { UIBlockLotteryLevel } from '@/worlds/block/screens/UIBlockLotteryLevel';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { lotteryLevel } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(BLOCKS, lotteryLevel('UIBlockLotteryLevel', UIBlockLotteryLevel)));
