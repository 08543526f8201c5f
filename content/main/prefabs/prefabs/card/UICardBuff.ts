import { prefab } from '@/engine';
import { UICardBuff } from '@/worlds/main/cards/UICardBuff';
import { cardBuff } from '../../parts/gifts/cardScreens';

export default prefab(() => cardBuff('UICardBuff', UICardBuff));
