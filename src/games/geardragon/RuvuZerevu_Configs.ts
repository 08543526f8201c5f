import type { UICnfTable } from '@/framework';
import { screen } from '@/player';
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

const row = (id: RuvuZerevu_UIID, zIndex: number) => screen(emRuvuZerevuBundles.prefabs, `ui/${id}`, zIndex, true);

export const RuvuZerevu_UICF: UICnfTable = {
  [RuvuZerevu_UIID.UIGame]: row(RuvuZerevu_UIID.UIGame, 8000),
  [RuvuZerevu_UIID.UIResult]: row(RuvuZerevu_UIID.UIResult, 8001),
  [RuvuZerevu_UIID.UISetting]: row(RuvuZerevu_UIID.UISetting, 8001),
};

export const RuvuZerevu_AudioCF = soundTable(emRuvuZerevuBundles.audios, TOWER_SOUNDS);

/** Channel of the music. */
export const BgMusic = 'PellcrestBG';
