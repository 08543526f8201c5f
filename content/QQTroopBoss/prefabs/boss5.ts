import { prefab } from '@/engine';
import { bossUnit } from '../../Troop/unit';

export default prefab(() => bossUnit(5));
