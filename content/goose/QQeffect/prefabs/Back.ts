import { skill } from '@content/main/effect/effect';
import { prefab } from '@/engine';

export default prefab(() => skill('Back'));
