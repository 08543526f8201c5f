import { sign } from '@content/games/climb/mountain/chunk';
import { prefab } from '@/engine';

export default prefab(() => sign('signSlick'));
