import { part, prefab } from '@/engine';
import { UIBusinessDiam } from '@/worlds/main/screens/UIBusinessDiam';
import { offerFields, videoOffer } from '../../parts/videoOffer';

export default prefab(() => videoOffer('UIBusinessDiam', '宝石不足', 'gemChest', part(UIBusinessDiam, offerFields())));
