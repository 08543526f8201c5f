import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { wheel } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { QQVentrelTurntable } from '@/worlds/goose/gifts/QQVentrelTurntable';

export default prefab(() => dress(PICNIC, wheel('QQVentrelTurntable', QQVentrelTurntable)));
