import { prefab } from '@/engine';
import { player } from '../../mountain/player';

export default prefab(player);
