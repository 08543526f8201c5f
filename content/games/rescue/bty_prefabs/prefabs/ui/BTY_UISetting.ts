import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { BTY_UISetting } from '@/games/rescue/BTY_UISetting';

export default prefab(() => pauseScreen('BTY_UISetting', BTY_UISetting));
