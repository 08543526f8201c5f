import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UISetting from '@content/main/prefabs/prefabs/ui/UISetting';
import { prefab } from '@/engine';
import { QQUISetting } from '@/worlds/goose/older/QQUISetting';

export default prefab(() => dress(PICNIC, sister(UISetting, 'QQUISetting', QQUISetting)));
