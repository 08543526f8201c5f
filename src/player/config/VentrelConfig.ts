/*
 * Holds the names and the screen table of the gear board. Its events and screens are identified by
 * strings, and the table maps each screen id to a prefab in the board's own bundle through
 * `screen`, much as `UICF` does for the main world.
 */
import { OrderLayer, type UICnfTable } from '@/framework';
import { screen } from './screen';

export const VentrelConfig = { GearOffsetAngle: 22.5 } as const;

/** Events of the gear board and of those who live with it. */
export enum emVentrelEvent {
  ball_UpdateStrongValue = 'ball_UpdateStrongValue',
  ball_PointerRotationFinished = 'ball_PointerRotationFinished',
  /**
   * The prefix keeps this event apart from `ball_PointerRotationFinished`, whose name is otherwise
   * the same.
   */
  PointerRotationFinished = 'Ventrel_PointerRotationFinished',
  AddGear = 'Ventrel_AddGear',
  /**
   * Has no prefix in its value, unlike its neighbours, so use the member and don't build the
   * string by hand.
   */
  UpdateStrongValue = 'UpdateStrongValue',
  SendArmy = 'Ventrel_SendArmy',
  SendSoldierOut = 'Ventrel_SendSoldierOut',
  ShowUITop = 'Ventrel_ShowUITop',
  UpdateExp = 'Ventrel_UpdateExp',
  UpdateGearMuscle = 'Ventrel_UpdateGearMuscle',
  GameStateToggle = 'Ventrel_GameStateToggle',
  GameStateChange = 'Ventrel_GameStateChange',
  SellGear = 'Ventrel_SellGear',
  UseSkill = 'Ventrel_UseSkill',
  ShowSellInfo = 'Ventrel_ShowSellInfo',
  GoBattle = 'Ventrel_GoBattle',
  UnloadBattle = 'Ventrel_UnloadBattle',
  SelectBattlePos = 'Ventrel_SelectBattlePos',
  Guide_Shop = 'Ventrel_Guide_Shop',
  Guide_Home = 'Ventrel_Guide_Home',
  ShowPause = 'Ventrel_ShowPause',
  AddVideoGear = 'Ventrel_AddVideoGear',
  CheckGearFull = 'Ventrel_CheckGearFull',
  PassLevel = 'Ventrel_PassLevel',
}

export enum emVentrelUIID {
  /**
   * Being strings, these ids can't coincide with the numeric ones of `UIID`.
   */
  game = 'VentrelGame',
  UISign = 'Ventrel_UISign',
  UIVentrelMedicine = 'UIVentrelMedicine',
  UIVentrelGuide = 'UIVentrelGuide',
  UIVentrelRelive = 'UIVentrelRelive',
  UIGMVentrel = 'UIGMVentrel',
  UIMoreGame = 'UIMoreGame',
}

const { pop2 } = OrderLayer;
/**
 * Rows without a z index land on `pop2`; the two that pass `pop2 + 8` get a higher one than the
 * rest of this table.
 */
const row = (prefab: string, zIndex: number = pop2) => screen('ventrelprefabs', prefab, zIndex);

export const UIVentrelCF: UICnfTable = {
  [emVentrelUIID.game]: row('ui/VentrelGame'),
  [emVentrelUIID.UISign]: row('ui/UIVentrelSign'),
  [emVentrelUIID.UIVentrelMedicine]: row('ui/UIVentrelMedicine'),
  [emVentrelUIID.UIVentrelGuide]: row('ui/UIVentrelGuide'),
  [emVentrelUIID.UIVentrelRelive]: row('ui/UIVentrelRelive'),
  [emVentrelUIID.UIGMVentrel]: row('ui/UIGMVentrel', pop2 + 8),
  [emVentrelUIID.UIMoreGame]: row('ui/UIMoreGame', pop2 + 8),
};
