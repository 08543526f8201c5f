import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { prefab } from '@/engine';
import { SlotEvolutionUIResult } from '@/games/slot/SlotEvolutionUIResult';
import { tigerLost, tigerWon } from '../../parts/result';

export default prefab(() =>
  gameResult('SlotEvolutionUIResult', SlotEvolutionUIResult, {
    won: { scene: tigerWon() },
    lost: { scene: tigerLost() },
    h: 0,
    darkness: 205,
  }),
);
