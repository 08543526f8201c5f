import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { dungeonPanel } from '@content/main/prefabs/parts/dungeonPanel';
import { prefab } from '@/engine';
import { UICardEvolutionDungeons } from '@/worlds/card/hub/UICardEvolutionDungeons';

export default prefab(() => dress(CARDS, dungeonPanel(UICardEvolutionDungeons)));
