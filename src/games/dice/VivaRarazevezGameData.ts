/** The tables of the game. */
export enum emVivaRarazevezGameDataKeys {
  /**
   * Each value repeats its key, so renaming one means renaming both.
   */
  AgeLockSpendCfg = 'AgeLockSpendCfg',
  SoldierCfg = 'SoldierCfg',
  SoldierLevelCfg = 'SoldierLevelCfg',
  BossCfg = 'BossCfg',
  buffTypeCfg = 'buffTypeCfg',
  buffPoolCfg = 'buffPoolCfg',
  EnemyCfg = 'EnemyCfg',
  DiceCfg = 'DiceCfg',
  DiceLevelCfg = 'DiceLevelCfg',
  /**
   * A key of its own, apart from DiceParameterCfg below.
   */
  DiceParameters = 'DiceParameters',
  LevelCfg = 'LevelCfg',
  DiceParameterCfg = 'DiceParameterCfg',
  SoldierResTime = 'SoldierResTime',
}
