import { prefab } from '@/engine';
import { sign } from '../../mountain/chunk';

export default prefab(() => sign('trunk'));
