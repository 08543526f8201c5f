import { pause } from '@content/games/climb/mountain/screens';
import { prefab } from '@/engine';

export default prefab(pause);
