import { prefab } from '@/engine';
import { QQUITouch } from '@/worlds/goose/screens/QQUITouch';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UITouch from '../../../prefabs/prefabs/ui/UITouch';

export default prefab(() => dress(PICNIC, sister(UITouch, 'QQUITouch', QQUITouch)));
