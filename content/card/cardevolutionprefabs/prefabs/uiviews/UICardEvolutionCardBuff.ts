import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { cardBuff } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UICardEvolutionCardBuff } from '@/worlds/card/screens/UICardEvolutionCardBuff';

export default prefab(() => dress(CARDS, cardBuff('UICardEvolutionCardBuff', UICardEvolutionCardBuff)));
