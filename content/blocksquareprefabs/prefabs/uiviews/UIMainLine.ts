import { prefab } from '@/engine';
import { UIBlockMainLine } from '@/worlds/block/screens/UIBlockMainLine';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { talk } from '../../../prefabs/parts/gifts/story';

export default prefab(() => dress(BLOCKS, talk('UIBlockMainLine', UIBlockMainLine)));
