import { prefab } from '@/engine';
import { UICardEvolutionLotteryLevel } from '@/worlds/card/screens/UICardEvolutionLotteryLevel';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { lotteryLevel } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(CARDS, lotteryLevel('UICardEvolutionLotteryLevel', UICardEvolutionLotteryLevel)));
