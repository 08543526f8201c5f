import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { COMMON_UIPause } from '@/games/common/COMMON_UIPause';

export default prefab(() => pauseScreen('COMMON_UIPause', COMMON_UIPause));
