import { prefab } from '@/engine';
import { BTY_UISetting } from '@/games/rescue/BTY_UISetting';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() => pauseScreen('BTY_UISetting', BTY_UISetting));
