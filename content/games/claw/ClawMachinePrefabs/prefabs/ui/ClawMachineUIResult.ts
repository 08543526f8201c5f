import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { prefab } from '@/engine';
import { ClawMachineUIResult } from '@/games/claw/ClawMachineUIResult';
import { clawLost, clawWon } from '../../parts/result';

export default prefab(() =>
  gameResult('ClawMachineUIResult', ClawMachineUIResult, {
    won: { scene: clawWon() },
    lost: { scene: clawLost() },
    h: 0,
    darkness: 205,
  }),
);
