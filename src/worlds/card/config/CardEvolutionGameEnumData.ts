// Not from the whole room: the tables are written with these ids, too.
import { COMMON_PARAMETERS } from '@/player/config/VentrelGameEnumData';

/** Ids of the card world's parameters; up to `MovePlaySpeed` they are those of the main world. */
export const enumCardEvolutionGearParameterCfg = {
  ...COMMON_PARAMETERS,
  SeGamezhuandaoTime: 17,
  SeGameSlotsTime: 18,
  SeGameRuvuZerevuTime: 19,
  MovePlaySpeed: 20,
  OneCoolTime: 21,
  LookVideoFood: 22,
} as const;
