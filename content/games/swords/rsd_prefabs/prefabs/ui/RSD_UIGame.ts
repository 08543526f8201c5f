import { prefab } from '@/engine';
import { gameScreen } from '../../parts';

export default prefab(gameScreen);
