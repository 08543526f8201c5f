import type { AudioCnfTable, UICnf, UICnfTable } from '@/framework';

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

const screen = (id: RSD_UIID): UICnf => ({
  ...{ prefab: `ui/${id}`, name: id, showTop: true, showMult: false },
  ...{ zIndex: 1000, bundleName: emRSDBundles.prefabs },
});

export const RSD_UICF: UICnfTable = {
  [RSD_UIID.UIGame]: screen(RSD_UIID.UIGame),
  [RSD_UIID.UIResult]: screen(RSD_UIID.UIResult),
  [RSD_UIID.UISetting]: screen(RSD_UIID.UISetting),
};

export enum RSD_AudioId {
  kanshu = 'kanshu',
  buff = 'buff',
  diaodao = 'diaodao',
  gong = 'gong',
  bgm = 'rsd_bgm',
}

export const RSD_AudioCF: AudioCnfTable = Object.fromEntries(
  Object.values(RSD_AudioId).map((id) => [
    id,
    { path: id, bundle: emRSDBundles.audios, varies: id === RSD_AudioId.kanshu },
  ]),
);
