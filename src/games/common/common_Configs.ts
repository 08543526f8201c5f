import type { AudioCnfTable, UICnfTable } from '@/framework';
import { screen } from '@/player';

export enum Common_UIID {
  UIResult = 'Common_UIResult',
  UIPause = 'Comon_UiPause',
}

export const CommonBundles = { prefabs: 'common_prefabs', audios: 'common_audios' } as const;

const row = (name: string) => screen(CommonBundles.prefabs, `ui/${name}`, 1000, true);

export const Common_UICF: UICnfTable = {
  [Common_UIID.UIResult]: row('COMMON_UIResult'),
  [Common_UIID.UIPause]: row('COMMON_UIPause'),
};

export enum commonGameState {
  playing = 'playing',
  puase = 'pause',
}

/** `bgMusic`: channel of the music. */
export const commonConfig = { bgMusic: 'SubGameBG' } as const;

export enum COMMON_AudioId {
  bgm = 'bgm',
  victory = 'victort',
  fail = 'fail',
}

const sound = (path: string) => ({ path, bundle: CommonBundles.audios });

export const COMMON_AudioCF: AudioCnfTable = {
  [COMMON_AudioId.bgm]: sound('bgm'),
  [COMMON_AudioId.victory]: sound('victory'),
  [COMMON_AudioId.fail]: sound('fail'),
};
