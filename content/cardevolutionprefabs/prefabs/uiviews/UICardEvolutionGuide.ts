import { prefab } from '@/engine';
import { UICardEvolutionGuide } from '@/worlds/card/screens/UICardEvolutionGuide';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { lesson } from '../../../prefabs/parts/lesson';

export default prefab(() => dress(CARDS, lesson('UICardEvolutionGuide', UICardEvolutionGuide)));
