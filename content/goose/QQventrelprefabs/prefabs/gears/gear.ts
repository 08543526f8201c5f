import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { gear } from '@content/main/prefabs/parts/gear';
import { prefab, prefabRef } from '@/engine';
import { GooseBoard } from '@/worlds/goose/gears/GooseBoard';

export default prefab(() => dress(PICNIC, gear(GooseBoard, prefabRef('QQventrelimgs', 'prefabs/gear_role'))));
