import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { reviveOffer } from '@content/main/prefabs/parts/reviveOffer';
import { prefab } from '@/engine';
import { UICardEvolutionRelive } from '@/worlds/card/screens/UICardEvolutionRelive';

export default prefab(() => dress(CARDS, reviveOffer('UICardEvolutionRelive', UICardEvolutionRelive)));
