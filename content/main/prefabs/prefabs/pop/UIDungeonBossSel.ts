import { prefab } from '@/engine';
import { UIDungeonBossSel } from '@/worlds/main/screens/UIDungeonBossSel';
import { dungeonSel } from '../../parts/dungeonSel';

export default prefab(() => dungeonSel('UIDungeonBossSel', UIDungeonBossSel, 'Boss', ['bossKey']));
