import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { dungeonResult } from '@content/main/prefabs/parts/dungeonResult';
import { prefab } from '@/engine';
import { UICardEvolutionDungeonResult } from '@/worlds/card/screens/UICardEvolutionDungeonResult';

export default prefab(() => dress(CARDS, dungeonResult('UICardEvolutionDungeonResult', UICardEvolutionDungeonResult)));
