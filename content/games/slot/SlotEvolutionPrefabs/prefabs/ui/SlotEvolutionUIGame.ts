import { laneGame } from '@content/games/shared/lanegames/parts/battle';
import { prefab } from '@/engine';
import { SlotEvoluGameCtrl } from '@/games/slot/SlotEvoluGameCtrl';
import { SlotEvoluGameEffectCtrl } from '@/games/slot/SlotEvoluGameEffectCtrl';
import { SlotEvolutionGameDownInfoCtrl } from '@/games/slot/SlotEvolutionGameDownInfoCtrl';
import { SlotEvolutionGameTopInfoCtrl } from '@/games/slot/SlotEvolutionGameTopInfoCtrl';
import { SlotEvolutionUIGame } from '@/games/slot/SlotEvolutionUIGame';
import { slotPanel } from '../../parts/slotPanel';

export default prefab(() =>
  laneGame({
    name: 'SlotEvolutionGame',
    Screen: SlotEvolutionUIGame,
    Ctrl: SlotEvoluGameCtrl,
    Effects: SlotEvoluGameEffectCtrl,
    Top: SlotEvolutionGameTopInfoCtrl,
    Machine: SlotEvolutionGameDownInfoCtrl,
    machine: slotPanel(),
    age: 1,
  }),
);
