import { prefab } from '@/engine';
import { DrawCardNewCtrl } from '@/worlds/main/older/DrawCardNewCtrl';
import { cardSkillPanel } from '../../parts/older/skillScreens';

export default prefab(() => cardSkillPanel('DrawCardNewCtrl', DrawCardNewCtrl));
