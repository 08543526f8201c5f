import { prefab } from '@/engine';
import { UICardEvolutionCardBuff } from '@/worlds/card/screens/UICardEvolutionCardBuff';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { cardBuff } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(CARDS, cardBuff('UICardEvolutionCardBuff', UICardEvolutionCardBuff)));
