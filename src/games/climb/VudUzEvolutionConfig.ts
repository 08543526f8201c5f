import { type AudioCnfTable, OrderLayer, type UICnf, type UICnfTable } from '@/framework';

/** The climb's events. Only the first four are sent. */
export enum emVudUzEvolutionEvent {
  /** Shows and hides the testers' buttons. */
  VudUzDebug = 'VudUzEvolution_VudUzDebug',
  VudUzEndGame = 'VudUzEvolution_VudUzEndGame',
  VudUzWinGame = 'VudUzEvolution_VudUzWinGame',
  VudUzEvoLution = 'VudUzEvolution_VudUzEvoLution',
  VudUzPause = 'VudUzEvolution_VudUzPuase',
  SetTroopWaveData = 'VudUzEvolution_SetTroopWaveData',
  InitData1 = 'VudUzEvolution_InitData1',
  SetType = 'VudUzEvolution_SetType',
  SetHpCtrl = 'VudUzEvolution_SetHpCtrl',
  UpdateStrongValue = 'UpdateStrongValue',
  PointerRotationFinished = 'VivaRarazevez_PointerRotationFinished',
  AddDice = 'VivaRarazevez_AddDice',
  SendArmy = 'VivaRarazevez_SendArmy',
  SendSoldierOut = 'VivaRarazevez_SendSoldierOut',
  ShowUITop = 'VivaRarazevez_ShowUITop',
  UpdateExp = 'VivaRarazevez_UpdateExp',
  UpdateDiceMuscle = 'VivaRarazevez_UpdateDiceMuscle',
  GameStateToggle = 'VivaRarazevez_GameStateToggle',
  GameStateChange = 'VivaRarazevez_GameStateChange',
  SellDice = 'VivaRarazevez_SellDice',
  UseSkill = 'VivaRarazevez_UseSkill',
  ShowSellInfo = 'VivaRarazevez_ShowSellInfo',
  GoBattle = 'VivaRarazevez_GoBattle',
  UnloadBattle = 'VivaRarazevez_UnloadBattle',
  SelectBattlePos = 'VivaRarazevez_SelectBattlePos',
  Guide_Shop = 'VivaRarazevez_Guide_Shop',
  Guide_Home = 'VivaRarazevez_Guide_Home',
  ShowPause = 'VivaRarazevez_ShowPause',
  AddVideoDice = 'VivaRarazevez_AddVideoDice',
  CheckDiceFull = 'VivaRarazevez_CheckDiceFull',
  PassLevel = 'VivaRarazevez_PassLevel',
  AniSkill = 'VivaRarazevez_AniSkill',
  AniBoss = 'VivaRarazevez_AniBoss',
}

export enum emVudUzEvolutionUIID {
  UIGame = 'VudUzEvolutionUIGame',
  UIResult = 'VudUzEvolutionUIResult',
  UISetting = 'VudUzEvolutionUISetting',
  /** Reserved. */
  UIBuff = 'VudUzEvolutionUIBuff',
  UITop = 'VudUzEvolutionUITop',
}

export enum emVudUzBundles {
  prefabs = 'VudUzEvolutionPrefabs',
  imgs = 'VudUzEvolutionImgs',
  configs = 'VudUzEvlotuionCfgs',
  audio = 'VudUzAudio',
  /** The mountain: where everything stands, what is seen behind it, and its rocks. */
  map = 'VudUzMapConfigsA',
  views = 'VudUzMountainBgMapPrefabs',
  rocks = 'VudUzMountainScenePrefabs',
  player = 'VudUzCommonPrefab',
  skins = 'VudUzSkinImg',
}

const screen = (id: emVudUzEvolutionUIID, layer: OrderLayer, name: string = id): UICnf => ({
  prefab: `ui/${id}`,
  name,
  showTop: false,
  showMult: false,
  zIndex: layer,
  bundleName: emVudUzBundles.prefabs,
});

export const UIVudUzEvolutionCF: UICnfTable = {
  [emVudUzEvolutionUIID.UIGame]: screen(emVudUzEvolutionUIID.UIGame, OrderLayer.main, 'VudUzEvolutionGame'),
  [emVudUzEvolutionUIID.UIResult]: screen(emVudUzEvolutionUIID.UIResult, OrderLayer.pop2),
  [emVudUzEvolutionUIID.UISetting]: screen(emVudUzEvolutionUIID.UISetting, OrderLayer.pop2),
  [emVudUzEvolutionUIID.UIBuff]: screen(emVudUzEvolutionUIID.UIBuff, OrderLayer.pop2),
  [emVudUzEvolutionUIID.UITop]: screen(emVudUzEvolutionUIID.UITop, OrderLayer.pop2),
};

export enum VudUz_AudioId {
  bgm = 'MountainGameBGM',
  hop = 'MountainHopBGM',
  terrace = 'MountainTerrace',
  fall = 'MountainFall',
  land = 'MountainLand',
}

export const VudUz_AudioCF: AudioCnfTable = Object.fromEntries(
  Object.values(VudUz_AudioId).map((id) => [id, { path: id, bundle: emVudUzBundles.audio }]),
);

/** Names of node pools; the rocks of the mountain have pools by their own names. */
export enum poolName {
  blood = 'ball_blood',
  goldUI = 'goldUI',
  goldItem = 'goldItem',
  destroy = 'ball_destroy',
  effect = 'ball_effect',
  box = 'ball_box',
  body = 'ball_body',
  ball_item = 'ball_item',
  ball_bullet = 'ball_bullet',
}
