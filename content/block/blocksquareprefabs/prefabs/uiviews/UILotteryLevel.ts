import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { lotteryLevel } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UIBlockLotteryLevel } from '@/worlds/block/screens/UIBlockLotteryLevel';

export default prefab(() => dress(BLOCKS, lotteryLevel('UIBlockLotteryLevel', UIBlockLotteryLevel)));
