import { prefab } from '@/engine';
import { pillow } from '../../parts';

export default prefab(() => pillow('hp'));
