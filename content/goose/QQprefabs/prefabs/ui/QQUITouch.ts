import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UITouch from '@content/main/prefabs/prefabs/ui/UITouch';
import { prefab } from '@/engine';
import { QQUITouch } from '@/worlds/goose/screens/QQUITouch';

export default prefab(() => dress(PICNIC, sister(UITouch, 'QQUITouch', QQUITouch)));
