import { prefab } from '@/engine';
import { UICardEvolutionLottery } from '@/worlds/card/screens/UICardEvolutionLottery';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { drawScreen } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(CARDS, drawScreen('UICardEvolutionLottery', UICardEvolutionLottery)));
