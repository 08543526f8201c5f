import { part, prefab } from '@/engine';
import { UIBusinessGold } from '@/worlds/main/screens/UIBusinessGold';
import { offerFields, videoOffer } from '../../parts/videoOffer';

export default prefab(() => videoOffer('UIBusinessGold', '金币不足', 'coinChest', part(UIBusinessGold, offerFields())));
