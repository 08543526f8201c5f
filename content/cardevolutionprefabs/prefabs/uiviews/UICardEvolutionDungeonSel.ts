import { prefab } from '@/engine';
import { UICardEvolutionDungeonSel } from '@/worlds/card/screens/UICardEvolutionDungeonSel';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() =>
  dress(CARDS, dungeonSel('UICardEvolutionDungeonSel', UICardEvolutionDungeonSel, '副本', ['key', 'key', 'key'])),
);
