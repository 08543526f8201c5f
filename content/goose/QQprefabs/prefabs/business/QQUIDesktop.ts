import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { desktop } from '@content/main/prefabs/parts/gifts/host';
import { prefab } from '@/engine';
import { QQUIDesktop } from '@/worlds/goose/host/QQUIDesktop';

export default prefab(() => dress(PICNIC, desktop('QQUIDesktop', QQUIDesktop)));
