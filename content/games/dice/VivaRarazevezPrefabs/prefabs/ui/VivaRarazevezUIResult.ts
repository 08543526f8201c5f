import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { prefab } from '@/engine';
import { VivaRarazevezUIResult } from '@/games/dice/VivaRarazevezUIResult';
import { diceLost, diceWon } from '../../parts/result';

export default prefab(() =>
  gameResult('VivaRarazevezUIResult', VivaRarazevezUIResult, {
    won: { scene: diceWon() },
    lost: { scene: diceLost() },
    h: 0,
    darkness: 205,
  }),
);
