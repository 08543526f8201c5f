import { prefab } from '@/engine';
import { UIBusinessGold } from '@/worlds/main/screens/UIBusinessGold';
import { videoOffer } from '../../parts/videoOffer';

export default prefab(() => videoOffer('UIBusinessGold', UIBusinessGold, '金币不足', 'coinChest'));
