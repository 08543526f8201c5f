import { prefab } from '@/engine';
import { pause } from '../../../mountain/screens';

export default prefab(pause);
