import { prefab } from '@/engine';
import { topScreen } from '../../../mountain/screens';

export default prefab(topScreen);
