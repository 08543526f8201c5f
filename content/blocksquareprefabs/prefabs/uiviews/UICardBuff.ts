import { prefab } from '@/engine';
import { UIBlockCardBuff } from '@/worlds/block/screens/UIBlockCardBuff';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { cardBuff } from '../../../prefabs/parts/gifts/cardScreens';

export default prefab(() => dress(BLOCKS, cardBuff('UIBlockCardBuff', UIBlockCardBuff)));
