import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { BALL_UISetting } from '@/games/serpent/BALL_UISetting';

export default prefab(() => pauseScreen('BALL_UISetting', BALL_UISetting));
