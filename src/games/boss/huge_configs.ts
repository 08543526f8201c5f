/*
 * Names the boss game's bundles, screens, sounds and music, and derives its screen and sound
 * tables from them through the shared helpers.
 */
import { gameScreens } from '../shared/screens';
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

export const HUGE_UICF = gameScreens(emHUGEBundles.prefabs, 'HUGE', 8000);

/**
 * Both lists spread into one flat tuple, and "as const" keeps each name as a literal type instead
 * of a plain string.
 */
export const HUGE_SOUNDS = [
  ...['bgm', 'mission', 'bullet', 'buff', 'fail', 'atk1', 'atk2', 'crazy', 'guest'],
  ...['doubleSword', 'godGun', 'palm', 'pinkfire', 'rake', 'typhoon', 'lotus', 'goldGod', 'swordHit'],
] as const;

export const HUGE_AudioCF = soundTable(emHUGEBundles.audios, HUGE_SOUNDS);

export const HUGEConfig = { BgMusic: 'PellcrestBG' } as const;
