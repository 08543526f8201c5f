import { prefab } from '@/engine';
import { UISubPlayGameView } from '@/games/shared/UISubPlayGameView';
import { gameLauncher } from '../../parts/gameLauncher';

export default prefab(() => gameLauncher('UIMoreGame', UISubPlayGameView, 5));
