import * as effects from '../../music/effects';

export default {
  click: effects.click,
  gold: effects.gold,
  zuanshi: effects.diamond,
  zhandou: effects.fanfare,
  base: effects.collapse,
  leveup: effects.levelUp,
  chuanyue: effects.timeTravel,
  daziji: effects.typewriter,
  yunshi: effects.meteor,
  GearCrash: effects.gearHit,
  place: effects.place,
  Trip: effects.trip,
  winSlot: effects.jackpot,
  clickSlot: effects.lever,
  singleSlot: effects.reelTick,
  completeOneSlot: effects.reelStop,
  goldCatch: effects.oreGrabbed,
  goldDive: effects.oreAdded,
  goldCollect: effects.oreCollected,
  goldBoom: effects.bomb,
};
