import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UITips from '@content/main/prefabs/prefabs/ui/UITips';
import { prefab } from '@/engine';
import { QQUITips } from '@/worlds/goose/screens/QQUITips';

export default prefab(() => dress(PICNIC, sister(UITips, 'QQUITips', QQUITips)));
