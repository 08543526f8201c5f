import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sign } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { QQUIVentrelSign } from '@/worlds/goose/gifts/QQUIVentrelSign';

export default prefab(() => dress(PICNIC, sign('UIVentrelSign', QQUIVentrelSign)));
