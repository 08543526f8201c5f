import { prefab } from '@/engine';
import { QQUIDesktop } from '@/worlds/goose/host/QQUIDesktop';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { desktop } from '../../../prefabs/parts/gifts/host';

export default prefab(() => dress(PICNIC, desktop('QQUIDesktop', QQUIDesktop)));
