import { prefab } from '@/engine';
import { dragonHead } from '../../parts';

export default prefab(() => dragonHead());
