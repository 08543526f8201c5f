import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { talk } from '@content/main/prefabs/parts/gifts/story';
import { prefab } from '@/engine';
import { UIBlockMainLine } from '@/worlds/block/screens/UIBlockMainLine';

export default prefab(() => dress(BLOCKS, talk('UIBlockMainLine', UIBlockMainLine)));
