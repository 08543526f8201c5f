import { soldierUnit } from '@content/main/Troop/unit';
import { prefab } from '@/engine';

export default prefab(() => soldierUnit(5, 'ranged', 'QQeffect'));
