import { prefab } from '@/engine';
import { QQUIVentrelSign } from '@/worlds/goose/gifts/QQUIVentrelSign';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sign } from '../../../prefabs/parts/gifts/daily';

export default prefab(() => dress(PICNIC, sign('UIVentrelSign', QQUIVentrelSign)));
