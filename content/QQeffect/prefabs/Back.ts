import { prefab } from '@/engine';
import { skill } from '../../effect/effect';

export default prefab(() => skill('Back'));
