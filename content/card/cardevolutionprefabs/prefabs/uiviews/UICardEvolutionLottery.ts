import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { drawScreen } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UICardEvolutionLottery } from '@/worlds/card/screens/UICardEvolutionLottery';

export default prefab(() => dress(CARDS, drawScreen('UICardEvolutionLottery', UICardEvolutionLottery)));
