import { prefab } from '@/engine';
import { gridBlock } from '../../parts/block';

export default prefab(gridBlock);
