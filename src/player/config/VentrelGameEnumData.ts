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

/** Parameters that boards and the small games on the lane have under the same ids. */
export const COMMON_PARAMETERS = {
  ShopRefreshNum: 1,
  LeftSpeed1: 2,
  FlySpeed: 3,
  DefaultMeatNum: 4,
  DefaultShopGear: 5,
  LevelUPMeatReward: 6,
  FreeFallAcc: 7,
  DefaultCoin: 8,
  DefaultDiamond: 9,
  CopyFreeTime: 10,
  ReliveTime: 11,
  ReliveNum: 12,
  GuideDefaultMeatNum: 13,
  SeGameDragonTime: 14,
  SeGameBelleTime: 15,
  GearTouchOffSet: 16,
} as const;

/** Ids of the board's parameters. */
export const enumVentrelGearParameterCfg = {
  ...COMMON_PARAMETERS,
  SeGamezhuandaoTime: 17,
  SeGameSlotsTime: 18,
  SeGameRuvuZerevuTime: 19,
  MovePlaySpeed: 20,
  SeGameMinerTime: 21,
  SeGameClawTime: 22,
} as const;
