import { prefab } from '@/engine';
import { UICardEvolutionDungeonBossSel } from '@/worlds/card/screens/UICardEvolutionDungeonBossSel';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { dungeonSel } from '../../../prefabs/parts/dungeonSel';

export default prefab(() =>
  dress(CARDS, dungeonSel('UICardEvolutionDungeonBossSel', UICardEvolutionDungeonBossSel, 'Boss', ['bossKey'])),
);
