import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { pauseDialog } from '@content/main/prefabs/parts/pauseDialog';
import { prefab } from '@/engine';
import { UIBlockPause } from '@/worlds/block/screens/UIBlockPause';

export default prefab(() => dress(BLOCKS, pauseDialog('UIBlockPause', UIBlockPause)));
