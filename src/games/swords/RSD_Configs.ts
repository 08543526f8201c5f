/*
 * Names the screens, bundles and sounds of the game and builds from them the tables that the
 * framework reads.
 */
import type { AudioCnfTable } from '@/framework';
import { gameScreens } from '../shared/screens';

export enum RSD_UIID {
  UIGame = 'RSD_UIGame',
  UIResult = 'RSD_UIResult',
  UISetting = 'RSD_UISetting',
}

export enum emRSDBundles {
  prefabs = 'rsd_prefabs',
  audios = 'rsd_audios',
  imgs = 'rsd_imgs',
  configs = 'rsd_configs',
  configsB = 'rsd_configsB',
}

/** Digits, cards and gifts. */
export const PICTURES = 'rsd_picture';

export const RSD_UICF = gameScreens(emRSDBundles.prefabs, 'RSD', 1000, 1000);

export enum RSD_AudioId {
  kanshu = 'kanshu',
  buff = 'buff',
  diaodao = 'diaodao',
  gong = 'gong',
  bgm = 'rsd_bgm',
}

/**
 * One entry for each sound id, which is also its path: `gong` becomes `{ path: 'gong', … }`.
 * `varies` is true for `kanshu` alone.
 */
export const RSD_AudioCF: AudioCnfTable = Object.fromEntries(
  Object.values(RSD_AudioId).map((id) => [
    id,
    { path: id, bundle: emRSDBundles.audios, varies: id === RSD_AudioId.kanshu },
  ]),
);
