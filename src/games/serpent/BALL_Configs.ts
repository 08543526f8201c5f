/*
 * Names the serpent tower's bundles, screens and music, and builds from them the screen and sound
 * tables that BALL_App passes to shooterSettings. The bundle names also serve BALL_DataMgr and
 * BALL_UIGameView.
 */
import { gameScreens } from '../shared/screens';
import { soundTable, TOWER_SOUNDS } from '../shooter/sounds';

export const emBALLBundles = {
  prefabs: 'ball_prefabs',
  audios: 'ball_audios',
  imgs: 'ball_imgs',
  configs: 'ball_configs',
  configsB: 'ball_configsB',
} as const;

export enum BALL_UIID {
  UIGame = 'BALL_UIGame',
  UIResult = 'BALL_UIResult',
  UISetting = 'BALL_UISetting',
}

export const BALL_UICF = gameScreens(emBALLBundles.prefabs, 'BALL', 8000);

export const BALL_AudioCF = soundTable(emBALLBundles.audios, TOWER_SOUNDS);

/** Channel of the music. */
export const BgMusic = 'PellcrestBG';
