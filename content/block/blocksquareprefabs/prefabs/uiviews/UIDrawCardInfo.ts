import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { cardInfo } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UIBlockDrawCardInfo } from '@/worlds/block/screens/UIBlockDrawCardInfo';

export default prefab(() => dress(BLOCKS, cardInfo('UIBlockDrawCardInfo', UIBlockDrawCardInfo)));
