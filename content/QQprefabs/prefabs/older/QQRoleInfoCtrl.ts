import { prefab } from '@/engine';
import { QQRoleInfoCtrl } from '@/worlds/goose/older/QQRoleInfoCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { soldierAttributes } from '../../../prefabs/parts/older/soldierAttributes';

export default prefab(() => dress(PICNIC, soldierAttributes('QQRoleInfoCtrl', QQRoleInfoCtrl)));
