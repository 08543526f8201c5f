import { prefab } from '@/engine';
import { UIDungeonSel } from '@/worlds/main/screens/UIDungeonSel';
import { dungeonSel } from '../../parts/dungeonSel';

export default prefab(() => dungeonSel('UIDungeonSel', UIDungeonSel, '副本', ['key', 'key', 'key']));
