import { prefab } from '@/engine';
import { soldierUnit } from '../../unit';

export default prefab(() => soldierUnit(28, 'melee'));
