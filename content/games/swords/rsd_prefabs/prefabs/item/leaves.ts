import { prefab } from '@/engine';
import { leaves } from '../../parts';

export default prefab(() => leaves());
