import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { settings } from '@content/main/prefabs/parts/settings';
import { prefab } from '@/engine';
import { UIBlockEvolutionSet } from '@/worlds/block/screens/UIBlockEvolutionSet';

export default prefab(() => dress(BLOCKS, settings('UIBlockEvolutionSet', UIBlockEvolutionSet)));
