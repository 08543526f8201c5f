import { laneGame } from '@content/games/shared/lanegames/parts/battle';
import { enemyClock } from '@content/games/shared/lanegames/parts/top';
import { at, prefab } from '@/engine';
import { ClawMachineGameCtrl } from '@/games/claw/ClawMachineGameCtrl';
import { ClawMachineGameDownInfoCtrl } from '@/games/claw/ClawMachineGameDownInfoCtrl';
import { ClawMachineGameTopInfoCtrl } from '@/games/claw/ClawMachineGameTopInfoCtrl';
import { ClawMachineUIGame } from '@/games/claw/ClawMachineUIGame';
import { cabinet, controls, hiddenDice, LIFT } from '../../parts/cabinet';

/** Knights play with toys, too. */
const LANDSCAPE = 3;

export default prefab(() =>
  laneGame({
    name: 'ClawMachineGame',
    Screen: ClawMachineUIGame,
    Ctrl: ClawMachineGameCtrl,
    Top: ClawMachineGameTopInfoCtrl,
    Machine: ClawMachineGameDownInfoCtrl,
    machine: hiddenDice(),
    age: LANDSCAPE,
    lift: LIFT,
    beside: [cabinet(), controls()],
    top: [enemyClock({ y: LIFT - 92 })],
    fields: {
      btnPased: at('../root/btnPased'),
      GameTopInfoCtrl: at('../root/gearTopInfo', ClawMachineGameTopInfoCtrl),
    },
  }),
);
