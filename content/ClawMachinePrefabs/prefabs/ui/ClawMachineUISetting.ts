import { prefab } from '@/engine';
import { ClawMachineUISetting } from '@/games/claw/ClawMachineUISetting';
import { pauseScreen } from '../../../smallgames/parts/pause';
import { crab } from '../../parts/result';

export default prefab(() => pauseScreen('ClawMachineUISetting', ClawMachineUISetting, crab('head', 110, 0.56)));
