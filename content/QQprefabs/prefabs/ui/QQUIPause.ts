import { prefab } from '@/engine';
import { QQUIPause } from '@/worlds/goose/screens/QQUIPause';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { pauseDialog } from '../../../prefabs/parts/pauseDialog';

export default prefab(() => dress(PICNIC, pauseDialog('QQUIPause', QQUIPause)));
