import { prefab } from '@/engine';
import { QQUITips } from '@/worlds/goose/screens/QQUITips';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UITips from '../../../prefabs/prefabs/ui/UITips';

export default prefab(() => dress(PICNIC, sister(UITips, 'QQUITips', QQUITips)));
