import { prefab } from '@/engine';
import { COMMON_UIPause } from '@/games/common/COMMON_UIPause';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() => pauseScreen('COMMON_UIPause', COMMON_UIPause));
