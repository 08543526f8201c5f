import { prefab, prefabRef } from '@/engine';
import { DragonBoard } from '@/games/geardragon/DragonBoard';
import { gear } from '../../../prefabs/parts/gear';

export default prefab(() => gear(DragonBoard, prefabRef('ruvuZerevu_prefabs', 'gears/badge')));
