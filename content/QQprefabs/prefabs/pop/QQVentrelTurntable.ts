import { prefab } from '@/engine';
import { QQVentrelTurntable } from '@/worlds/goose/gifts/QQVentrelTurntable';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { wheel } from '../../../prefabs/parts/gifts/daily';

export default prefab(() => dress(PICNIC, wheel('QQVentrelTurntable', QQVentrelTurntable)));
