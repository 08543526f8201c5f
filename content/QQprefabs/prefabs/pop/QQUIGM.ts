import { prefab } from '@/engine';
import { QQUIGM } from '@/worlds/goose/debug/QQUIGM';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGM from '../../../prefabs/prefabs/pop/UIGM';

export default prefab(() => dress(PICNIC, sister(UIGM, 'QQUIGM', QQUIGM)));
