import { prefab } from '@/engine';
import { UIBlockEvolutionTurntable } from '@/worlds/block/screens/UIBlockEvolutionTurntable';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { wheel } from '../../../prefabs/parts/gifts/daily';

export default prefab(() =>
  dress(BLOCKS, wheel('BlockEvolutionTurntable', UIBlockEvolutionTurntable, '每次抽奖，奖励都会变多！')),
);
