/*
 * Names the bundles and the screens, and makes from them the tables of screens and sounds that the
 * application turns into its settings.
 */
import { gameScreens } from '../shared/screens';
import { soundTable, TOWER_SOUNDS } from '../shooter/sounds';

export const emRuvuZerevuBundles = {
  prefabs: 'ruvuZerevu_prefabs',
  audios: 'ruvuZerevu_audios',
  imgs: 'ruvuZerevu_imgs',
  configs: 'ruvuZerevu_configs',
  configsB: 'ruvuZerevu_configsB',
} as const;

export enum RuvuZerevu_UIID {
  UIGame = 'RuvuZerevu_UIGame',
  UIResult = 'RuvuZerevu_UIResult',
  UISetting = 'RuvuZerevu_UISetting',
}

/**
 * The ids above begin with the prefix handed over here.
 */
export const RuvuZerevu_UICF = gameScreens(emRuvuZerevuBundles.prefabs, 'RuvuZerevu', 8000);

export const RuvuZerevu_AudioCF = soundTable(emRuvuZerevuBundles.audios, TOWER_SOUNDS);

/** Channel of the music. */
export const BgMusic = 'PellcrestBG';
