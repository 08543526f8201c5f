import { prefab } from '@/engine';
import { UICardEvolutionDungeons } from '@/worlds/card/hub/UICardEvolutionDungeons';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { dungeonPanel } from '../../../prefabs/parts/dungeonPanel';

export default prefab(() => dress(CARDS, dungeonPanel(UICardEvolutionDungeons)));
