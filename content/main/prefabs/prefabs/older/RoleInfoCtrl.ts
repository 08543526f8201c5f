import { prefab } from '@/engine';
import { RoleInfoCtrl } from '@/worlds/main/older/RoleInfoCtrl';
import { soldierAttributes } from '../../parts/older/soldierAttributes';

export default prefab(() => soldierAttributes('RoleInfoCtrl', RoleInfoCtrl));
