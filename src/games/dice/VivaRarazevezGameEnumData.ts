export { GameParameter as enumVivaRarazevezDiceParameterCfg } from '../lanegame/parameters';
