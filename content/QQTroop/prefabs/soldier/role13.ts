import { prefab } from '@/engine';
import { soldierUnit } from '../../../Troop/unit';

export default prefab(() => soldierUnit(13, 'melee', 'QQeffect'));
