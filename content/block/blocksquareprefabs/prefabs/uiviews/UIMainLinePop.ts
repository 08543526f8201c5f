import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { mission } from '@content/main/prefabs/parts/gifts/story';
import { prefab } from '@/engine';
import { UIBlockMainLinePop } from '@/worlds/block/screens/UIBlockMainLinePop';

export default prefab(() => dress(BLOCKS, mission('UIBlockMainLinePop', UIBlockMainLinePop)));
