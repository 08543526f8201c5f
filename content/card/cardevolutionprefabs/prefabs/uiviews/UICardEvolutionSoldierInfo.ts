import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { soldierPanel } from '@content/main/prefabs/parts/soldierPanel';
import { prefab } from '@/engine';
import {
  UICardEvolutionAgeInfoRoleItem,
  UICardEvolutionSoldierInfo,
} from '@/worlds/card/screens/UICardEvolutionSoldierInfo';

export default prefab(() => dress(CARDS, soldierPanel(UICardEvolutionSoldierInfo, UICardEvolutionAgeInfoRoleItem)));
