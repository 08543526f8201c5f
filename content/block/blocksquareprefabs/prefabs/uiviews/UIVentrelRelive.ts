import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { reviveOffer } from '@content/main/prefabs/parts/reviveOffer';
import { prefab } from '@/engine';
import { UIBlockEvolutionRelive } from '@/worlds/block/screens/UIBlockEvolutionRelive';

export default prefab(() => dress(BLOCKS, reviveOffer('UIBlockEvolutionRelive', UIBlockEvolutionRelive)));
