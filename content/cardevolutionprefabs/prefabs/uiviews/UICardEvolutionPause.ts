import { prefab } from '@/engine';
import { UICardEvolutionPause } from '@/worlds/card/screens/UICardEvolutionPause';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { pauseDialog } from '../../../prefabs/parts/pauseDialog';

export default prefab(() => dress(CARDS, pauseDialog('UICardEvolutionPause', UICardEvolutionPause)));
