import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { cardInfo } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UICardEvolutionDrawCardInfo } from '@/worlds/card/screens/UICardEvolutionDrawCardInfo';

export default prefab(() => dress(CARDS, cardInfo('UICardEvolutionDrawCardInfo', UICardEvolutionDrawCardInfo)));
