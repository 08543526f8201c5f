import { player } from '@content/games/climb/mountain/player';
import { prefab } from '@/engine';

export default prefab(player);
