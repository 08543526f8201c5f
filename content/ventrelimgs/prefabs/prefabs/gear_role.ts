import { prefab } from '@/engine';
import { gearRole } from '../../../prefabs/parts/gear';

export default prefab(() => gearRole());
