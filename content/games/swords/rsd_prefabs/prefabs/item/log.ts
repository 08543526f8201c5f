import { prefab } from '@/engine';
import { log } from '../../parts';

export default prefab(() => log());
