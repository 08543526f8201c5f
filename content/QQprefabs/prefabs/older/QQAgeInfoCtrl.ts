import { prefab } from '@/engine';
import { QQAgeInfoCtrl } from '@/worlds/goose/older/QQAgeInfoCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { thriftyPanel } from '../../../prefabs/parts/older/thriftyPanel';

export default prefab(() => dress(PICNIC, thriftyPanel(QQAgeInfoCtrl)));
