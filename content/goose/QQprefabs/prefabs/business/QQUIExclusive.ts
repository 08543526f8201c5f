import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { exclusive } from '@content/main/prefabs/parts/gifts/host';
import { prefab } from '@/engine';
import { QQUIExclusive } from '@/worlds/goose/host/QQUIExclusive';

export default prefab(() => dress(PICNIC, exclusive('QQUIExclusive', QQUIExclusive)));
