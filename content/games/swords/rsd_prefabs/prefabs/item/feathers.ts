import { prefab } from '@/engine';
import { feathers } from '../../parts';

export default prefab(() => feathers());
