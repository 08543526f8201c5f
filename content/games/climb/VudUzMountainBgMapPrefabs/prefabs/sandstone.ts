import { view } from '@content/games/climb/mountain/chunk';
import { prefab } from '@/engine';

export default prefab(() => view('sandstone'));
