import { prefab } from '@/engine';
import { edge } from '../../mountain/chunk';

export default prefab(edge);
