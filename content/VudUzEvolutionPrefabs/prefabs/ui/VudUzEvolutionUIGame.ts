import { prefab } from '@/engine';
import { gameScreen } from '../../../mountain/screens';

export default prefab(gameScreen);
