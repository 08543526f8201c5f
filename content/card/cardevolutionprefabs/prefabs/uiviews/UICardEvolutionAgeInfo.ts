import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { ageList } from '@content/main/prefabs/parts/ageList';
import { prefab } from '@/engine';
import { UICardEvolutionAgeInfo } from '@/worlds/card/screens/UICardEvolutionAgeInfo';

export default prefab(() => dress(CARDS, ageList('UICardEvolutionAgeInfo', UICardEvolutionAgeInfo)));
