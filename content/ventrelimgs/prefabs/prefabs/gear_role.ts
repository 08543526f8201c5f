import { prefab } from '@/engine';
import { MainBoard } from '@/worlds/main/gears/MainBoard';
import { gearRole } from '../../../prefabs/parts/gear';

export default prefab(() => gearRole(MainBoard));
