import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { dungeonSel } from '@content/main/prefabs/parts/dungeonSel';
import { prefab } from '@/engine';
import { UICardEvolutionDungeonBossSel } from '@/worlds/card/screens/UICardEvolutionDungeonBossSel';

export default prefab(() =>
  dress(CARDS, dungeonSel('UICardEvolutionDungeonBossSel', UICardEvolutionDungeonBossSel, 'Boss', ['bossKey'])),
);
