import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGM1 from '@content/main/prefabs/prefabs/pop/UIGM1';
import { prefab } from '@/engine';
import { QQUIGM1 } from '@/worlds/goose/debug/QQUIGM1';

export default prefab(() => dress(PICNIC, sister(UIGM1, 'QQUIGM1', QQUIGM1)));
