import { prefab } from '@/engine';
import { UIDrawCardInfo } from '@/worlds/main/cards/UIDrawCardInfo';
import { cardInfo } from '../../parts/gifts/cardScreens';

export default prefab(() => cardInfo('UIDrawCardInfo', UIDrawCardInfo));
