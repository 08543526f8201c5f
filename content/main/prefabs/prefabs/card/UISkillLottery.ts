import { prefab } from '@/engine';
import { UISkillLottery } from '@/worlds/main/older/UISkillLottery';
import { drawScreen } from '../../parts/gifts/cardScreens';

export default prefab(() => drawScreen('UISkillLottery', UISkillLottery));
