import { prefab } from '@/engine';
import {
  UICardEvolutionAgeInfoRoleItem,
  UICardEvolutionSoldierInfo,
} from '@/worlds/card/screens/UICardEvolutionSoldierInfo';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { soldierPanel } from '../../../prefabs/parts/soldierPanel';

export default prefab(() => dress(CARDS, soldierPanel(UICardEvolutionSoldierInfo, UICardEvolutionAgeInfoRoleItem)));
