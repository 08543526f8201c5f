import { prefab } from '@/engine';
import { UIBlockEvolutionSet } from '@/worlds/block/screens/UIBlockEvolutionSet';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { settings } from '../../../prefabs/parts/settings';

export default prefab(() => dress(BLOCKS, settings('UIBlockEvolutionSet', UIBlockEvolutionSet)));
