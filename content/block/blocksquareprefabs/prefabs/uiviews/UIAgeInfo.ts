import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { ageList } from '@content/main/prefabs/parts/ageList';
import { prefab } from '@/engine';
import { UIBlockAgeInfo } from '@/worlds/block/screens/UIBlockAgeInfo';

export default prefab(() => dress(BLOCKS, ageList('UIBlockAgeInfo', UIBlockAgeInfo)));
