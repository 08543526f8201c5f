import { prefab } from '@/engine';
import { QQUIOffLineNew } from '@/worlds/goose/older/QQUIOffLineNew';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIOffLineNew from '../../../prefabs/prefabs/business/UIOffLineNew';

export default prefab(() => dress(PICNIC, sister(UIOffLineNew, 'QQUIOffLineNew', QQUIOffLineNew)));
