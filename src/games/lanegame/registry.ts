import { OrderLayer, type UICnfTable } from '@/framework';
import { screen } from '@/player';

/** Every event of the template. Most of them are the gear board's and have no part here. */
const MEMBERS = [
  ...(['PointerRotationFinished', 'AddDice', 'SendArmy', 'SendSoldierOut', 'ShowUITop', 'UpdateExp'] as const),
  ...(['UpdateDiceMuscle', 'GameStateToggle', 'GameStateChange', 'SellDice', 'UseSkill', 'ShowSellInfo'] as const),
  ...(['GoBattle', 'UnloadBattle', 'SelectBattlePos', 'Guide_Shop', 'Guide_Home', 'ShowPause'] as const),
  ...(['AddVideoDice', 'CheckDiceFull', 'PassLevel', 'AniSkill', 'AniBoss'] as const),
];

/** The events of a small game on the lane; only one such game is played at a time. */
export const laneGameEvents = (prefix: string) => ({
  ...(Object.fromEntries(MEMBERS.map((member) => [member, `${prefix}_${member}`])) as Record<
    (typeof MEMBERS)[number],
    string
  >),
  UpdateStrongValue: 'UpdateStrongValue',
});

/** Later games kept the strings of the dice game: only one of them is played at a time. */
export const laterGameEvents = (word: string) => ({
  ...laneGameEvents('VivaRarazevez'),
  SetTroopWaveData: `${word}_SetTroopWaveData`,
  InitData1: `${word}_InitData1`,
  SetType: `${word}_SetType`,
  SetHpCtrl: `${word}_SetHpCtrl`,
});

/** Ids of the four screens; `word` stands in all names of a game. */
export const laneGameScreens = (word: string) => ({
  UIGame: `${word}UIGame`,
  UIResult: `${word}UIResult`,
  UISetting: `${word}UISetting`,
  UIBuff: `${word}UIBuff`,
});

export function laneGameScreenTable(word: string, bundle: string): UICnfTable {
  const { UIGame, ...others } = laneGameScreens(word);
  const pops = Object.values(others).map((id) => [id, screen(bundle, `ui/${id}`, OrderLayer.pop2)]);
  return {
    [UIGame]: { ...screen(bundle, `ui/${UIGame}`, OrderLayer.main), name: `${word}Game` },
    ...Object.fromEntries(pops),
  };
}
