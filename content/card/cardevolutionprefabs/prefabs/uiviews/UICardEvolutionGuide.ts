import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { lesson } from '@content/main/prefabs/parts/lesson';
import { prefab } from '@/engine';
import { UICardEvolutionGuide } from '@/worlds/card/screens/UICardEvolutionGuide';

export default prefab(() => dress(CARDS, lesson('UICardEvolutionGuide', UICardEvolutionGuide)));
