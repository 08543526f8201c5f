import { prefab } from '@/engine';
import { COMMON_UIResult } from '@/games/common/COMMON_UIResult';
import { gulp } from '../../../prefabs/parts/gifts/bound';
import { gameResult } from '../../../smallgames/parts/result';

export default prefab(() =>
  gameResult('COMMON_UIResult', COMMON_UIResult, {
    won: { scene: gulp('idle', { y: 6, scale: 1.2 }) },
    lost: { scene: gulp('sleep', { y: 6, scale: 1.2 }) },
  }),
);
