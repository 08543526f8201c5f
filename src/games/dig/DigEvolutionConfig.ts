/*
 * Names the pools, bundles, events and screens of the digging game. Events and screens grow from
 * one word, and the screen table is tied to the prefab bundle.
 */
import { laneGameScreens, laneGameScreenTable, laterGameEvents } from '../lanegame/registry';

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

/**
 * DigPause comes after the spread, so it would win over a shared event with the same key.
 */
export const emDigEvolutionEvent = {
  ...laterGameEvents(WORD),
  /** Halts the drill, or lets it go on. */
  DigPause: 'DigEvolution_DigPuase',
};
export const emDigEvolutionUIID = laneGameScreens(WORD);
export const UIDigEvolutionCF = laneGameScreenTable(WORD, emDigBundles.prefabs);
