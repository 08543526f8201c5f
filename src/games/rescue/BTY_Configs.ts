/*
 * Names the rescue's bundles, screens and sounds, and derives from them the screen and sound
 * tables that its app passes to shooterSettings.
 */
import { gameScreens } from '../shared/screens';
import { soundTable } from '../shooter/sounds';

export const emBTYBundles = {
  prefabs: 'bty_prefabs',
  audios: 'bty_audios',
  imgs: 'bty_imgs',
  configs: 'bty_configs',
  configsB: 'bty_configsB',
} as const;

export enum BTY_UIID {
  UIGame = 'BTY_UIGame',
  UIResult = 'BTY_UIResult',
  UISetting = 'BTY_UISetting',
}

export const BTY_UICF = gameScreens(emBTYBundles.prefabs, 'BTY', 1000, 1000);

/** Some are named by the tables of heroes and teams alone. */
export const BTY_SOUNDS = [
  ...['bgm', 'buff', 'bullet', 'burn', 'doubleSword', 'fail', 'godGun', 'mission', 'palm', 'pinkfire', 'btygonHit'],
  ...['rake', 'typhoon', 'lotus', 'goldGod', 'classic', 'swordHit', 'carBack', 'carDie', 'carHit', 'enemyAttack'],
  ...['enemyDie', 'enemyHit', 'girlDie', 'girlShout', 'engine', 'engineClose'],
] as const;

/**
 * Built from BTY_SOUNDS, so a new sound has to be added to that list before it can appear here.
 */
export const BTY_AudioCF = soundTable(emBTYBundles.audios, BTY_SOUNDS);

export const BTYConfig = { BgMusic: 'PellcrestBG' } as const;
