import { prefab } from '@/engine';
import { QQUIGM1 } from '@/worlds/goose/debug/QQUIGM1';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGM1 from '../../../prefabs/prefabs/pop/UIGM1';

export default prefab(() => dress(PICNIC, sister(UIGM1, 'QQUIGM1', QQUIGM1)));
