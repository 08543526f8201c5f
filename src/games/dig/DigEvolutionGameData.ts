/** The tables of the game. */
export enum emDigEvolutionGameDataKeys {
  AgeLockSpendCfg = 'AgeLockSpendCfg',
  SoldierCfg = 'SoldierCfg',
  SoldierLevelCfg = 'SoldierLevelCfg',
  BossCfg = 'BossCfg',
  buffTypeCfg = 'buffTypeCfg',
  buffPoolCfg = 'buffPoolCfg',
  EnemyCfg = 'EnemyCfg',
  DiceCfg = 'DiceCfg',
  DiceLevelCfg = 'DiceLevelCfg',
  DiceParameters = 'DiceParameters',
  LevelCfg = 'LevelCfg',
  Sheet2 = 'Sheet2',
  Mining = 'Mining',
  Ore = 'Ore',
  DiceParameterCfg = 'DiceParameterCfg',
  SoldierResTime = 'SoldierResTime',
}
