import { giftBoards } from '@content/games/shared/lanegames/parts/gifts';
import { giftScreen } from '@content/games/shared/smallgames/parts/gifts';
import { prefab } from '@/engine';
import { ClawMachineUIBuff } from '@/games/claw/ClawMachineUIBuff';

export default prefab(() => giftScreen('ClawMachineUIBuff', ClawMachineUIBuff, giftBoards()));
