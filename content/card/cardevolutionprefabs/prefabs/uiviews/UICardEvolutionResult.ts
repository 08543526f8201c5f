import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { gameResult } from '@content/main/prefabs/parts/gameResult';
import { prefab } from '@/engine';
import { UICardEvolutionResult } from '@/worlds/card/screens/UICardEvolutionResult';

export default prefab(() => dress(CARDS, gameResult('UICardEvolutionResult', UICardEvolutionResult)));
