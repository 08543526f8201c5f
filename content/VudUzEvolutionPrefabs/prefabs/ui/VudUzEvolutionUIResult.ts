import { prefab } from '@/engine';
import { result } from '../../../mountain/screens';

export default prefab(result);
