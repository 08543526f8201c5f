import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { settings } from '@content/main/prefabs/parts/settings';
import { prefab } from '@/engine';
import { UICardEvolutionSet } from '@/worlds/card/screens/UICardEvolutionSet';

export default prefab(() => dress(CARDS, settings('UICardEvolutionSet', UICardEvolutionSet)));
