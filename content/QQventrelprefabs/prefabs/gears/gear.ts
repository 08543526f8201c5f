import { prefab, prefabRef } from '@/engine';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { gear } from '../../../prefabs/parts/gear';

export default prefab(() => dress(PICNIC, gear(GooseBoard, prefabRef('QQventrelimgs', 'prefabs/gear_role'))));
