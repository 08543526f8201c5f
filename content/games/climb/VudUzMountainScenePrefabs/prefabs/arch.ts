import { chunk } from '@content/games/climb/mountain/chunk';
import { prefab } from '@/engine';

export default prefab(() => chunk('arch'));
