import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { wheel } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { UIBlockEvolutionTurntable } from '@/worlds/block/screens/UIBlockEvolutionTurntable';

export default prefab(() =>
  dress(BLOCKS, wheel('BlockEvolutionTurntable', UIBlockEvolutionTurntable, '每次抽奖，奖励都会变多！')),
);
