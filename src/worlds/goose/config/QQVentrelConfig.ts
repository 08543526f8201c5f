/*
 * Names the events and screens around the gear board and says which prefab each screen comes from.
 * The event enum is merged into gooseWorld.events, and the screen ids are the keys of the table at
 * the end. A new screen needs both an id and a row there.
 */
import { OrderLayer, type UICnf, type UICnfTable } from '@/framework';
import { screen } from '@/player';

/** Events of the goose world's gear board and of those who live with it. */
export enum emQQVentrelEvent {
  PointerRotationFinished = 'QQVentrel_PointerRotationFinished',
  AddGear = 'QQVentrel_AddGear',
  /**
   * Lacks the QQVentrel_ prefix of its neighbours, so use the member and don't build the string
   * from its name.
   */
  UpdateStrongValue = 'QQUpdateStrongValue',
  SendArmy = 'QQVentrel_SendArmy',
  SendSoldierOut = 'QQVentrel_SendSoldierOut',
  ShowUITop = 'QQVentrel_ShowUITop',
  UpdateExp = 'QQVentrel_UpdateExp',
  UpdateGearMuscle = 'QQVentrel_UpdateGearMuscle',
  GameStateToggle = 'QQVentrel_GameStateToggle',
  GameStateChange = 'QQVentrel_GameStateChange',
  SellGear = 'QQVentrel_SellGear',
  UseSkill = 'QQVentrel_UseSkill',
  ShowSellInfo = 'QQVentrel_ShowSellInfo',
  GoBattle = 'QQVentrel_GoBattle',
  UnloadBattle = 'QQVentrel_UnloadBattle',
  SelectBattlePos = 'QQVentrel_SelectBattlePos',
  Guide_Shop = 'QQVentrel_Guide_Shop',
  Guide_Home = 'QQVentrel_Guide_Home',
  ShowPause = 'QQVentrel_ShowPause',
  AddVideoGear = 'QQVentrel_AddVideoGear',
  CheckGearFull = 'QQVentrel_CheckGearFull',
  PassLevel = 'QQVentrel_PassLevel',
}

/**
 * The values are both keys of the table below and names of nodes; two equal ones would overwrite
 * each other's row.
 */
export enum emQQVentrelUIID {
  game = 'QQVentrelGame',
  UISign = 'QQVentrel_UISign',
  UIVentrelMedicine = 'QQUIVentrelMedicine',
  UIVentrelGuide = 'QQUIVentrelGuide',
  UIVentrelRelive = 'QQUIVentrelRelive',
  UIGMVentrel = 'QQUIGMVentrel',
}

/**
 * The layer of a row that names none.
 */
const { pop2 } = OrderLayer;
/** The nodes are called like the screens. */
const row = (name: emQQVentrelUIID, prefab: string, zIndex: number = pop2): UICnf => ({
  ...screen('QQventrelprefabs', prefab, zIndex),
  name,
});

/**
 * Each id stands twice, as key and as argument, and the two must agree. The name is set after the
 * spread, so it wins over one from screen(). Only the last row leaves the default layer, by 8.
 */
export const QQUIVentrelCF: UICnfTable = {
  [emQQVentrelUIID.game]: row(emQQVentrelUIID.game, 'ui/VentrelGame'),
  [emQQVentrelUIID.UISign]: row(emQQVentrelUIID.UISign, 'ui/UIVentrelSign'),
  [emQQVentrelUIID.UIVentrelMedicine]: row(emQQVentrelUIID.UIVentrelMedicine, 'ui/UIVentrelMedicine'),
  [emQQVentrelUIID.UIVentrelGuide]: row(emQQVentrelUIID.UIVentrelGuide, 'ui/UIVentrelGuide'),
  [emQQVentrelUIID.UIVentrelRelive]: row(emQQVentrelUIID.UIVentrelRelive, 'ui/UIVentrelRelive'),
  [emQQVentrelUIID.UIGMVentrel]: row(emQQVentrelUIID.UIGMVentrel, 'ui/UIGMVentrel', pop2 + 8),
};
