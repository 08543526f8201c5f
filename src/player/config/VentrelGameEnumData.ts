/** Ids of the pointer numbers. */
export enum enumVentrelPointerCfg {
  PointerAngleSpeed = 1,
  PointColliderInitAngleSpeed = 2,
  PointAcceleration = 3,
  GearAngleSpeedStep = 4,
  GearAngleSpeed = 5,
}

export enum enumVentrelGearType {
  None = -1,
  Pointer = 0,
  Strong = 1,
  Soldier = 2,
  Tool = 3,
}

/** Goods ids in reward pairs. */
export enum enumVentrelGoodsCfg {
  Meat = 1001,
  Coin = 1002,
  Diamond = 1003,
  Points = 1004,
  ADS = 1005,
}

/** Ids of the board's parameters. */
export enum enumVentrelGearParameterCfg {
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
  SeGamezhuandaoTime,
  SeGameSlotsTime,
  SeGameRuvuZerevuTime,
  MovePlaySpeed,
  SeGameMinerTime,
  SeGameClawTime,
}
