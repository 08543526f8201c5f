import { prefab } from '@/engine';
import { tree } from '../../parts';

export default prefab(() => tree());
