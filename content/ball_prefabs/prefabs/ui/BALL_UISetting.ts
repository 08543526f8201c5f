import { prefab } from '@/engine';
import { BALL_UISetting } from '@/games/serpent/BALL_UISetting';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() => pauseScreen('BALL_UISetting', BALL_UISetting));
