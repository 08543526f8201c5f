import { prefab } from '@/engine';
import { ClawMachineUIBuff } from '@/games/claw/ClawMachineUIBuff';
import { giftBoards } from '../../../lanegames/parts/gifts';
import { giftScreen } from '../../../smallgames/parts/gifts';

export default prefab(() => giftScreen('ClawMachineUIBuff', ClawMachineUIBuff, giftBoards()));
