import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { timeTravel } from '@content/main/prefabs/parts/timeTravel';
import { prefab } from '@/engine';
import { UIBlockTipsTimeLine } from '@/worlds/block/screens/UIBlockTipsTimeLine';

export default prefab(() => dress(BLOCKS, timeTravel('UIBlockTipsTimeLine', UIBlockTipsTimeLine)));
