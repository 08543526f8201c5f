import { skill } from '@content/main/effect/effect';
import { prefab } from '@/engine';

export default prefab(() => skill('Star', 0.9));
