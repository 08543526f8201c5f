import { prefab } from '@/engine';
import { view } from '../../mountain/chunk';

export default prefab(() => view('moonstone'));
