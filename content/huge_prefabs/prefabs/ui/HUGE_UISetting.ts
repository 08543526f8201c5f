import { prefab } from '@/engine';
import { HUGE_UISetting } from '@/games/boss/HUGE_UISetting';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() => pauseScreen('HUGE_UISetting', HUGE_UISetting));
