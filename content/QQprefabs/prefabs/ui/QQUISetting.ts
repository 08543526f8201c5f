import { prefab } from '@/engine';
import { QQUISetting } from '@/worlds/goose/older/QQUISetting';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UISetting from '../../../prefabs/prefabs/ui/UISetting';

export default prefab(() => dress(PICNIC, sister(UISetting, 'QQUISetting', QQUISetting)));
