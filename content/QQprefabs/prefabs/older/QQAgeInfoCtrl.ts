import { prefab } from '@/engine';
import { QQAgeInfoCtrl } from '@/worlds/goose/older/QQAgeInfoCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { facilityPanel } from '../../../prefabs/parts/facilityPanel';

export default prefab(() => dress(PICNIC, facilityPanel(QQAgeInfoCtrl)));
