import { prefab } from '@/engine';
import { sword } from '../../parts';

export default prefab(() => sword());
