import { prefab } from '@/engine';
import { skill } from '../effect';

export default prefab(() => skill('ImpactWave', 0.9));
