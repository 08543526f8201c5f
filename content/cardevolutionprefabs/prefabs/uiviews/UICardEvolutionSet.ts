import { prefab } from '@/engine';
import { UICardEvolutionSet } from '@/worlds/card/screens/UICardEvolutionSet';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { settings } from '../../../prefabs/parts/settings';

export default prefab(() => dress(CARDS, settings('UICardEvolutionSet', UICardEvolutionSet)));
