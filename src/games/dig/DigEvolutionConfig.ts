import { laneGameEvents, laneGameScreens, laneGameScreenTable } from '../lanegame/registry';

const WORD = 'DigEvolution';

/** Node pools. */
export enum poolName {
  blood = 'ball_blood',
  destroy = 'ball_destroy',
  effect = 'ball_effect',
  box = 'ball_box',
  body = 'ball_body',
  ball_item = 'ball_item',
  ball_bullet = 'ball_bullet',
  goldUI = 'goldUI',
  goldItem = 'goldItem',
}

export enum emDigBundles {
  prefabs = 'DigEvolutionPrefabs',
  imgs = 'DigEvolutionImgs',
  configs = 'DigEvlotuionCfgs',
}

/** Mostly the strings of the dice game: only one of them is played at a time. */
export const emDigEvolutionEvent = {
  ...laneGameEvents('VivaRarazevez'),
  SetTroopWaveData: 'DigEvolution_SetTroopWaveData',
  InitData1: 'DigEvolution_InitData1',
  SetType: 'DigEvolution_SetType',
  SetHpCtrl: 'DigEvolution_SetHpCtrl',
  /** Halts the drill, or lets it go on. */
  DigPause: 'DigEvolution_DigPuase',
};
export const emDigEvolutionUIID = laneGameScreens(WORD);
export const UIDigEvolutionCF = laneGameScreenTable(WORD, emDigBundles.prefabs);
