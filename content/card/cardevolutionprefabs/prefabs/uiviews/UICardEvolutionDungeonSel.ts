import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { UICardEvolutionDungeonSel } from '@/worlds/card/screens/UICardEvolutionDungeonSel';

export default prefab(() =>
  dress(CARDS, dungeonSel('UICardEvolutionDungeonSel', UICardEvolutionDungeonSel, '副本', ['key', 'key', 'key'])),
);
