import { bossUnit } from '@content/main/Troop/unit';
import { prefab } from '@/engine';

export default prefab(() => bossUnit(3));
