import { prefab } from '@/engine';
import { UICardEvolutionResult } from '@/worlds/card/screens/UICardEvolutionResult';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { gameResult } from '../../../prefabs/parts/gameResult';

export default prefab(() => dress(CARDS, gameResult('UICardEvolutionResult', UICardEvolutionResult)));
