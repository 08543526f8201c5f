import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { thriftyPanel } from '@content/main/prefabs/parts/older/thriftyPanel';
import { prefab } from '@/engine';
import { QQAgeInfoCtrl } from '@/worlds/goose/older/QQAgeInfoCtrl';

export default prefab(() => dress(PICNIC, thriftyPanel(QQAgeInfoCtrl)));
