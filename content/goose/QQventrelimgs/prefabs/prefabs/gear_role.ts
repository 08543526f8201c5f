import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { gearRole } from '@content/main/prefabs/parts/gear';
import { prefab } from '@/engine';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';

export default prefab(() => dress(PICNIC, gearRole(GooseBoard)));
