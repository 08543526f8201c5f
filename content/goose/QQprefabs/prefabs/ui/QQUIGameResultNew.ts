import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGameResultNew from '@content/main/prefabs/prefabs/ui/UIGameResultNew';
import { prefab } from '@/engine';
import { QQUIGameResultNew } from '@/worlds/goose/older/QQUIGameResultNew';

export default prefab(() => dress(PICNIC, sister(UIGameResultNew, 'QQUIGameResultNew', QQUIGameResultNew)));
