import { laneGame } from '@content/games/shared/lanegames/parts/battle';
import { prefab } from '@/engine';
import { DiceEvoluGameCtrl } from '@/games/dice/DiceEvoluGameCtrl';
import { VivaRarazevezGameDownInfoCtrl } from '@/games/dice/VivaRarazevezGameDownInfoCtrl';
import { VivaRarazevezGameTopInfoCtrl } from '@/games/dice/VivaRarazevezGameTopInfoCtrl';
import { VivaRarazevezUIGame } from '@/games/dice/VivaRarazevezUIGame';
import { dicePanel } from '../../parts/dicePanel';

/** The landscape of dreams. */
const DREAM = 11;

export default prefab(() =>
  laneGame({
    name: 'VivaRarazevezGame',
    Screen: VivaRarazevezUIGame,
    Ctrl: DiceEvoluGameCtrl,
    Top: VivaRarazevezGameTopInfoCtrl,
    Machine: VivaRarazevezGameDownInfoCtrl,
    machine: dicePanel(),
    age: DREAM,
  }),
);
