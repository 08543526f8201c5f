import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGM from '@content/main/prefabs/prefabs/pop/UIGM';
import { prefab } from '@/engine';
import { QQUIGM } from '@/worlds/goose/debug/QQUIGM';

export default prefab(() => dress(PICNIC, sister(UIGM, 'QQUIGM', QQUIGM)));
