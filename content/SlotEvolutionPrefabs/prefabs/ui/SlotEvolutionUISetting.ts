import { prefab } from '@/engine';
import { SlotEvolutionUISetting } from '@/games/slot/SlotEvolutionUISetting';
import { icon } from '../../../interface/kit';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() =>
  pauseScreen('SlotEvolutionUISetting', SlotEvolutionUISetting, icon('meat', { size: 110, y: 92 })),
);
