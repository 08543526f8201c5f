import { prefab } from '@/engine';
import { UISkillInfo } from '@/worlds/main/older/UISkillInfo';
import { skillInfo } from '../../parts/older/skillScreens';

export default prefab(() => skillInfo('UISkillInfo', UISkillInfo));
