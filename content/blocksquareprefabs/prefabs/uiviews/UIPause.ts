import { prefab } from '@/engine';
import { UIBlockPause } from '@/worlds/block/screens/UIBlockPause';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { pauseDialog } from '../../../prefabs/parts/pauseDialog';

export default prefab(() => dress(BLOCKS, pauseDialog('UIBlockPause', UIBlockPause)));
