import { rack } from '@content/games/climb/mountain/chunk';
import { prefab } from '@/engine';

export default prefab(() => rack(3));
