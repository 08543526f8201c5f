import { prefab } from '@/engine';
import { UIBlockEvolutionRelive } from '@/worlds/block/screens/UIBlockEvolutionRelive';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { reviveOffer } from '../../../prefabs/parts/reviveOffer';

export default prefab(() => dress(BLOCKS, reviveOffer('UIBlockEvolutionRelive', UIBlockEvolutionRelive)));
