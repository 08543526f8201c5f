import { prefab } from '@/engine';
import { DragonBoard } from '@/games/geardragon/DragonBoard';
import { gearRole } from '../../../prefabs/parts/gear';

export default prefab(() => gearRole(DragonBoard));
