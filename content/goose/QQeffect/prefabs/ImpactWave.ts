import { skill } from '@content/main/effect/effect';
import { prefab } from '@/engine';

export default prefab(() => skill('ImpactWave', 0.9));
