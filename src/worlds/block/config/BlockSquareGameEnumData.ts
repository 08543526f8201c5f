export enum enumBlockSquareGoodsCfg {
  Meat = 1001,
  Coin,
  Diamond,
  /** Of a battle. */
  Points,
}

/** Ids of the block world's parameters. */
export enum enumBlockSquareGearParameterCfg {
  DefaultMeatNum = 1,
  FreeFallAcc,
  DefaultCoin,
  DefaultDiamond,
  CopyFreeTime,
  ReliveTime,
  ReliveNum,
  GuideDefaultMeatNum,
  SeGameDragonTime,
  SeGameBelleTime,
  SoldierDelayTime,
  BlockDelayTime,
}
