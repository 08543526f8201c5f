import { prefab } from '@/engine';
import { UICardEvolutionDrawCardInfo } from '@/worlds/card/screens/UICardEvolutionDrawCardInfo';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { cardInfo } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(CARDS, cardInfo('UICardEvolutionDrawCardInfo', UICardEvolutionDrawCardInfo)));
