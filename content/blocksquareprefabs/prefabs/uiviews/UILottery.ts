import { prefab } from '@/engine';
import { UIBlockLottery } from '@/worlds/block/screens/UIBlockLottery';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { drawScreen } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(BLOCKS, drawScreen('UIBlockLottery', UIBlockLottery)));
