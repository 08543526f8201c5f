import { node, part, prefab } from '@/engine';
import { ClawMachine_roleCtrl } from '@/games/claw/ClawMachine_roleCtrl';

export default prefab(() => node('role', {}, part(ClawMachine_roleCtrl)));
