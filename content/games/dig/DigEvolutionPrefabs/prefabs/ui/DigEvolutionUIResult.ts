import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { prefab } from '@/engine';
import { DigEvolutionUIResult } from '@/games/dig/DigEvolutionUIResult';
import { moleLost, moleWon } from '../../parts/result';

export default prefab(() =>
  gameResult('DigEvolutionUIResult', DigEvolutionUIResult, {
    won: { scene: moleWon() },
    lost: { scene: moleLost() },
    h: 0,
    darkness: 205,
  }),
);
