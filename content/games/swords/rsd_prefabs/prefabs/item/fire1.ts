import { prefab } from '@/engine';
import { candleWall } from '../../parts';

export default prefab(() => candleWall('fire1'));
