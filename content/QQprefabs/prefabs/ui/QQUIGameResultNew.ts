import { prefab } from '@/engine';
import { QQUIGameResultNew } from '@/worlds/goose/older/QQUIGameResultNew';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGameResultNew from '../../../prefabs/prefabs/ui/UIGameResultNew';

export default prefab(() => dress(PICNIC, sister(UIGameResultNew, 'QQUIGameResultNew', QQUIGameResultNew)));
