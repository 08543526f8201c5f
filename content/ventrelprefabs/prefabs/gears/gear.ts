import { prefab, prefabRef } from '@/engine';
import { MainBoard } from '@/worlds/main/gears/MainBoard';
import { gear } from '../../../prefabs/parts/gear';

export default prefab(() => gear(MainBoard, prefabRef('ventrelimgs', 'prefabs/gear_role')));
