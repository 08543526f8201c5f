import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { cardBuff } from '@content/main/prefabs/parts/gifts/cardScreens';
import { prefab } from '@/engine';
import { UIBlockCardBuff } from '@/worlds/block/screens/UIBlockCardBuff';

export default prefab(() => dress(BLOCKS, cardBuff('UIBlockCardBuff', UIBlockCardBuff)));
