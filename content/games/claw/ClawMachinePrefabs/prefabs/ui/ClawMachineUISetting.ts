import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { ClawMachineUISetting } from '@/games/claw/ClawMachineUISetting';
import { crab } from '../../parts/result';

export default prefab(() => pauseScreen('ClawMachineUISetting', ClawMachineUISetting, crab('head', 110, 0.56)));
