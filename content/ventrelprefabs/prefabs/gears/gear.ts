import { prefab } from '@/engine';
import { gear } from '../../../prefabs/parts/gear';

export default prefab(() => gear());
