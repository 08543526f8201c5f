import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { pauseDialog } from '@content/main/prefabs/parts/pauseDialog';
import { prefab } from '@/engine';
import { UICardEvolutionPause } from '@/worlds/card/screens/UICardEvolutionPause';

export default prefab(() => dress(CARDS, pauseDialog('UICardEvolutionPause', UICardEvolutionPause)));
