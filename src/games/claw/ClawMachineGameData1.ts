export { emVivaRarazevezGameDataKeys as emClawMachineGameDataKeys } from '../dice/VivaRarazevezGameData';
