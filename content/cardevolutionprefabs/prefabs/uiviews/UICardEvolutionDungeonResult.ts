import { prefab } from '@/engine';
import { UICardEvolutionDungeonResult } from '@/worlds/card/screens/UICardEvolutionDungeonResult';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { dungeonResult } from '../../../prefabs/parts/dungeonResult';

export default prefab(() => dress(CARDS, dungeonResult('UICardEvolutionDungeonResult', UICardEvolutionDungeonResult)));
