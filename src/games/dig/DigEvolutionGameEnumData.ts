/** Parameters of the game's tables. The first sixteen are the gear board's. */
export enum enumDigEvolutionDiceParameterCfg {
  ShopRefreshNum = 1,
  LeftSpeed1,
  FlySpeed,
  /** Food at the beginning. */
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
  /** Depths from which on a chest has gifts of quality 1 to 4. */
  BoxDepthLevel,
  /** Reach of the drill. */
  InitialDepth,
  /** Digs of a phase. */
  InitialNum,
}
