import { prefab } from '@/engine';
import { QQUIGuide } from '@/worlds/goose/screens/QQUIGuide';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGuide from '../../../prefabs/prefabs/ui/UIGuide';

export default prefab(() => dress(PICNIC, sister(UIGuide, 'QQUIGuide', QQUIGuide)));
