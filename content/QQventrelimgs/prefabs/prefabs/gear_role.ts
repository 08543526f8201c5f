import { prefab } from '@/engine';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { gearRole } from '../../../prefabs/parts/gear';

export default prefab(() => dress(PICNIC, gearRole(GooseBoard)));
