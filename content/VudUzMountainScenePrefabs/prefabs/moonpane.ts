import { prefab } from '@/engine';
import { chunk } from '../../mountain/chunk';

export default prefab(() => chunk('moonpane'));
