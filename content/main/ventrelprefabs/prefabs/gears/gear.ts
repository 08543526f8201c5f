import { gear } from '@content/main/prefabs/parts/gear';
import { prefab, prefabRef } from '@/engine';
import { MainBoard } from '@/worlds/main/gears/MainBoard';

export default prefab(() => gear(MainBoard, prefabRef('ventrelimgs', 'prefabs/gear_role')));
