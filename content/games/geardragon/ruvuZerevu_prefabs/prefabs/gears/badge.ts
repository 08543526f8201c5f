import { gearRole } from '@content/main/prefabs/parts/gear';
import { prefab } from '@/engine';
import { DragonBoard } from '@/games/geardragon/DragonBoard';

export default prefab(() => gearRole(DragonBoard));
