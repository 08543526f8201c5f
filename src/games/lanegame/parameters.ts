/** Parameters of the games' tables. The first sixteen are the gear board's. */
export enum GameParameter {
  ShopRefreshNum = 1,
  LeftSpeed1,
  FlySpeed,
  DefaultMeatNum,
  DefaultShopGear,
  LevelUPMeatReward,
  FreeFallAcc,
  DefaultCoin,
  DefaultDiamond,
  CopyFreeTime,
  ReliveTime,
  ReliveNum,
  GuideDefaultMeatNum,
  SeGameDragonTime,
  SeGameBelleTime,
  GearTouchOffSet,
  /** Seconds for which the machine rests. */
  DiceCD,
  /** Weights of a free throw, and of three bosses, homes, skills. */
  DrawingRules,
  /** Throws between two of each. */
  DiceLeopardMin,
  /** Meat for a spin. */
  SlotConsume,
  /** Turns of the first reel, more turns for each further one, seconds for a turn. */
  SpinCircle,
  SpinAddCircleNum,
  SpinSingleCircleTime,
  /** The last reel when two are alike: quick turns, slow turns, seconds for those. */
  SpecialNormalCircle,
  SpecialSlowCircle,
  SpecialTotalTime,
}
