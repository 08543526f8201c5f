import { prefab } from '@/engine';
import { skill } from '../effect';

export default prefab(() => skill('Back'));
