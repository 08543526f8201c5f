import { prefab } from '@/engine';
import { UILottery } from '@/worlds/main/cards/UILottery';
import { drawScreen } from '../../parts/gifts/cardScreens';

export default prefab(() => drawScreen('UILottery', UILottery));
