import { prefab } from '@/engine';
import { UIBusinessDiam } from '@/worlds/main/screens/UIBusinessDiam';
import { videoOffer } from '../../parts/videoOffer';

export default prefab(() => videoOffer('UIBusinessDiam', UIBusinessDiam, '宝石不足', 'gemChest'));
