import { prefab } from '@/engine';
import { QQUIExclusive } from '@/worlds/goose/host/QQUIExclusive';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { exclusive } from '../../../prefabs/parts/gifts/host';

export default prefab(() => dress(PICNIC, exclusive('QQUIExclusive', QQUIExclusive)));
