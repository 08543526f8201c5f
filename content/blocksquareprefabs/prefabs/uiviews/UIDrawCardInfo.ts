import { prefab } from '@/engine';
import { UIBlockDrawCardInfo } from '@/worlds/block/screens/UIBlockDrawCardInfo';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { cardInfo } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(BLOCKS, cardInfo('UIBlockDrawCardInfo', UIBlockDrawCardInfo)));
