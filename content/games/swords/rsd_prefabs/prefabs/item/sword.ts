import { prefab } from '@/engine';
import { bucket } from '../../parts';

export default prefab(() => bucket());
