import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { icon } from '@content/interface/kit';
import { prefab } from '@/engine';
import { SlotEvolutionUISetting } from '@/games/slot/SlotEvolutionUISetting';

export default prefab(() =>
  pauseScreen('SlotEvolutionUISetting', SlotEvolutionUISetting, icon('meat', { size: 110, y: 92 })),
);
