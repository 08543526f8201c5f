import { prefab } from '@/engine';
import { dragonTail } from '../../parts';

export default prefab(() => dragonTail());
