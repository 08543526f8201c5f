import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { pauseDialog } from '@content/main/prefabs/parts/pauseDialog';
import { prefab } from '@/engine';
import { QQUIPause } from '@/worlds/goose/screens/QQUIPause';

export default prefab(() => dress(PICNIC, pauseDialog('QQUIPause', QQUIPause)));
