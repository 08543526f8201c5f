import { prefab } from '@/engine';
import { UIBlockAgeInfo } from '@/worlds/block/screens/UIBlockAgeInfo';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { ageList } from '../../../prefabs/parts/ageList';

export default prefab(() => dress(BLOCKS, ageList('UIBlockAgeInfo', UIBlockAgeInfo)));
