export { GameParameter as enumSlotEvolutionDiceParameterCfg } from '../lanegame/parameters';
