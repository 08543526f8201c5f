import { checkPoint } from '@content/games/climb/mountain/chunk';
import { prefab } from '@/engine';

export default prefab(() => checkPoint('checkPoint1'));
