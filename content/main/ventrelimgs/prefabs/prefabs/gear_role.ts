import { gearRole } from '@content/main/prefabs/parts/gear';
import { prefab } from '@/engine';
import { MainBoard } from '@/worlds/main/gears/MainBoard';

export default prefab(() => gearRole(MainBoard));
