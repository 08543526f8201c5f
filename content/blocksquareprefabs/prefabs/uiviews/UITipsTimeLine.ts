import { prefab } from '@/engine';
import { UIBlockTipsTimeLine } from '@/worlds/block/screens/UIBlockTipsTimeLine';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { timeTravel } from '../../../prefabs/parts/timeTravel';

export default prefab(() => dress(BLOCKS, timeTravel('UIBlockTipsTimeLine', UIBlockTipsTimeLine)));
