import type { UICnfTable } from '@/framework';
import { screen } from '@/player';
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

const row = (id: BALL_UIID, zIndex: number) => screen(emBALLBundles.prefabs, `ui/${id}`, zIndex, true);

export const BALL_UICF: UICnfTable = {
  [BALL_UIID.UIGame]: row(BALL_UIID.UIGame, 8000),
  [BALL_UIID.UIResult]: row(BALL_UIID.UIResult, 8001),
  [BALL_UIID.UISetting]: row(BALL_UIID.UISetting, 8001),
};

export const BALL_AudioCF = soundTable(emBALLBundles.audios, TOWER_SOUNDS);

/** Channel of the music. */
export const BgMusic = 'PellcrestBG';
