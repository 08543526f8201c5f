import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { drawScreen } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UIBlockLottery } from '@/worlds/block/screens/UIBlockLottery';

export default prefab(() => dress(BLOCKS, drawScreen('UIBlockLottery', UIBlockLottery)));
