import { prefab } from '@/engine';
import { groundTile } from '../../parts';

export default prefab(() => groundTile());
