import { prefab } from '@/engine';
import { UICardEvolutionAgeInfo } from '@/worlds/card/screens/UICardEvolutionAgeInfo';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { ageList } from '../../../prefabs/parts/ageList';

export default prefab(() => dress(CARDS, ageList('UICardEvolutionAgeInfo', UICardEvolutionAgeInfo)));
