import type { UICnfTable } from '@/framework';
import { screen } from '@/player';
import { soundTable } from '../shooter/sounds';

export const emHUGEBundles = {
  prefabs: 'huge_prefabs',
  audios: 'huge_audios',
  imgs: 'huge_imgs',
  configs: 'huge_configs',
  configsB: 'huge_configsB',
  /** The king's motions; web links have their own. */
  ani30k: 'huge_ani30k',
  ani80k: 'huge_ani80k',
} as const;

export enum HUGE_UIID {
  UIGame = 'HUGE_UIGame',
  UIResult = 'HUGE_UIResult',
  UISetting = 'HUGE_UISetting',
}

const row = (id: HUGE_UIID, zIndex: number) => screen(emHUGEBundles.prefabs, `ui/${id}`, zIndex, true);

export const HUGE_UICF: UICnfTable = {
  [HUGE_UIID.UIGame]: row(HUGE_UIID.UIGame, 8000),
  [HUGE_UIID.UIResult]: row(HUGE_UIID.UIResult, 8001),
  [HUGE_UIID.UISetting]: row(HUGE_UIID.UISetting, 8001),
};

export const HUGE_SOUNDS = [
  ...['bgm', 'mission', 'bullet', 'buff', 'fail', 'atk1', 'atk2', 'crazy'],
  ...['doubleSword', 'godGun', 'palm', 'pinkfire', 'rake', 'typhoon', 'lotus', 'goldGod', 'swordHit'],
] as const;

export const HUGE_AudioCF = soundTable(emHUGEBundles.audios, HUGE_SOUNDS);

export const HUGEConfig = { BgMusic: 'PellcrestBG' } as const;
