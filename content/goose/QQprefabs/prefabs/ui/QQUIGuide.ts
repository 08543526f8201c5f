import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGuide from '@content/main/prefabs/prefabs/ui/UIGuide';
import { prefab } from '@/engine';
import { QQUIGuide } from '@/worlds/goose/screens/QQUIGuide';

export default prefab(() => dress(PICNIC, sister(UIGuide, 'QQUIGuide', QQUIGuide)));
