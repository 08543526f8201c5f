import { soldierName } from '@content/main/configs/assets';
import * as effects from '@content/music/effects';
import * as geese from '@content/music/geese';

/** Under the main world's names. */
export default {
  click: effects.click,
  gold: effects.gold,
  zuanshi: effects.diamond,
  zhandou: geese.call,
  fightBGM: geese.march,
  base: geese.gasp,
  leveup: effects.levelUp,
  chuanyue: effects.timeTravel,
  daziji: effects.typewriter,
  yunshi: effects.meteor,
  GearCrash: geese.peck,
  place: geese.served,
  Trip: effects.trip,
  ...Object.fromEntries(geese.VOICES.map((voice, i) => [soldierName(i + 1), voice])),
};
