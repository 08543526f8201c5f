import { prefab } from '@/engine';
import { UICardEvolutionRelive } from '@/worlds/card/screens/UICardEvolutionRelive';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { reviveOffer } from '../../../prefabs/parts/reviveOffer';

export default prefab(() => dress(CARDS, reviveOffer('UICardEvolutionRelive', UICardEvolutionRelive)));
