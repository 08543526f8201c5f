import { prefab } from '@/engine';
import { soldierUnit } from '../../../Troop/unit';

export default prefab(() => soldierUnit(2, 'ranged', 'QQeffect'));
