import { prefab } from '@/engine';
import { brokenSword } from '../../parts';

export default prefab(() => brokenSword());
