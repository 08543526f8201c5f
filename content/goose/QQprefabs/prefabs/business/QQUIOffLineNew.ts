import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIOffLineNew from '@content/main/prefabs/prefabs/business/UIOffLineNew';
import { prefab } from '@/engine';
import { QQUIOffLineNew } from '@/worlds/goose/older/QQUIOffLineNew';

export default prefab(() => dress(PICNIC, sister(UIOffLineNew, 'QQUIOffLineNew', QQUIOffLineNew)));
