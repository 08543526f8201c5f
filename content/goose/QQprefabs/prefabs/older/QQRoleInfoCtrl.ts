import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { soldierAttributes } from '@content/main/prefabs/parts/older/soldierAttributes';
import { prefab } from '@/engine';
import { QQRoleInfoCtrl } from '@/worlds/goose/older/QQRoleInfoCtrl';

export default prefab(() => dress(PICNIC, soldierAttributes('QQRoleInfoCtrl', QQRoleInfoCtrl)));
