/**
 * Names the goose world's general events and its asset bundles. The event values start with QQ,
 * and gooseWorld merges them with two further enums into one table, where a later enum replaces a
 * key of the same name. The bundle names are used by the battle, the profile and the loading
 * screen.
 */
export enum QQEvoluEventName {
  UpLevelView = 'QQUpLevelView',
  GameStart = 'QQGameStart',
  GameEnd = 'QQGameEnd',
  DungeonsStart = 'QQDungeonsStart',
  DungeonsEnd = 'QQDungeonsEnd',
  DailyDungeonsStart = 'QQDailyDungeonsStart',
  DailyDungeonsEnd = 'QQDailyDungeonsEnd',
  BossStart = 'QQBossStart',
  BossEnd = 'QQBossEnd',
  TaskFinish = 'QQTaskFinish',
  UpAge = 'QQUpAge',
  LockRole = 'QQLockRole',
  changeSpeed = 'QQchangeSpeed',
  pausedGame = 'QQpausedGame',
  Guide = 'QQGuide',
  upCardView = 'QQupCardView',
  upSkillView = 'QQupSkillView',
  CleanData = 'QQCleanData',
  UpRedPoint = 'QQUpRedPoint',
  UpdateDungeonView = 'QQUpdateDungeonView',
  UpOtherView = 'QQUpOtherView',
}

/** Cards have the main world's pictures. */
export enum QQEvoluBundelName {
  EvoluTroop = 'QQTroop',
  EvoluTroopBoss = 'QQTroopBoss',
  EvoluAudio = 'QQaudio',
  EvoluMap = 'QQmap',
  EvoluIcon = 'QQicon',
  EvoluEffect = 'QQeffect',
  EvoluTroopAni = 'QQTroopAni',
}
