import { prefab } from '@/engine';
import { dragonBody } from '../../parts';

export default prefab(() => dragonBody());
