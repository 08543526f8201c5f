import { prefab } from '@/engine';
import { UISideBoard } from '@/worlds/main/host/UISideBoard';
import { sideBar } from '../../parts/gifts/host';

export default prefab(() => sideBar('UISideBoard', UISideBoard));
