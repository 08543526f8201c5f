import { prefab } from '@/engine';
import { stump } from '../../parts';

export default prefab(() => stump());
