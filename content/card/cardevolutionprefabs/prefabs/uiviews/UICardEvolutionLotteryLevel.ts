import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { lotteryLevel } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UICardEvolutionLotteryLevel } from '@/worlds/card/screens/UICardEvolutionLotteryLevel';

export default prefab(() => dress(CARDS, lotteryLevel('UICardEvolutionLotteryLevel', UICardEvolutionLotteryLevel)));
