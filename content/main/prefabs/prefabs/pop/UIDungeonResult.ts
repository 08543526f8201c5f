import { prefab } from '@/engine';
import { UIDungeonResult } from '@/worlds/main/screens/UIDungeonResult';
import { dungeonResult } from '../../parts/dungeonResult';

export default prefab(() => dungeonResult('UIDungeonResult', UIDungeonResult));
