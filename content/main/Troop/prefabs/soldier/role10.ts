import { prefab } from '@/engine';
import { soldierUnit } from '../../unit';

export default prefab(() => soldierUnit(10, 'melee'));
