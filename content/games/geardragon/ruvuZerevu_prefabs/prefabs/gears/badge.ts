import { gearRole } from '@content/main/prefabs/parts/gear';
import { prefab } from '@/engine';
import { DragonBoard } from '@/games/geardragon/rules/DragonBoard';

export default prefab(() => gearRole(DragonBoard));
