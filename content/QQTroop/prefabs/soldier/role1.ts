import { prefab } from '@/engine';
import { soldierUnit } from '../../../Troop/unit';

export default prefab(() => soldierUnit(1, 'melee', 'QQeffect'));
