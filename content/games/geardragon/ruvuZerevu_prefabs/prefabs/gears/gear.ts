import { gear } from '@content/main/prefabs/parts/gear';
import { prefab, prefabRef } from '@/engine';
import { DragonBoard } from '@/games/geardragon/rules/DragonBoard';

export default prefab(() => gear(DragonBoard, prefabRef('ruvuZerevu_prefabs', 'gears/badge')));
