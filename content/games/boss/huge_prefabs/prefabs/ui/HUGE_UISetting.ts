import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { HUGE_UISetting } from '@/games/boss/HUGE_UISetting';

export default prefab(() => pauseScreen('HUGE_UISetting', HUGE_UISetting));
