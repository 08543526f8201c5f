import { prefab } from '@/engine';
import { soldierUnit } from '../../../Troop/unit';

export default prefab(() => soldierUnit(10, 'melee', 'QQeffect'));
