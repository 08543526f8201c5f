import { gameResult } from '@content/games/shared/smallgames/parts/result';
import { gulp } from '@content/main/prefabs/parts/gifts/bound';
import { prefab } from '@/engine';
import { COMMON_UIResult } from '@/games/common/COMMON_UIResult';

export default prefab(() =>
  gameResult('COMMON_UIResult', COMMON_UIResult, {
    won: { scene: gulp('idle', { y: 6, scale: 1.2 }) },
    lost: { scene: gulp('sleep', { y: 6, scale: 1.2 }) },
  }),
);
