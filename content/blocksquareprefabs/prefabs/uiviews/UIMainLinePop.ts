import { prefab } from '@/engine';
import { UIBlockMainLinePop } from '@/worlds/block/screens/UIBlockMainLinePop';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { mission } from '../../../prefabs/parts/gifts/story';

export default prefab(() => dress(BLOCKS, mission('UIBlockMainLinePop', UIBlockMainLinePop)));
