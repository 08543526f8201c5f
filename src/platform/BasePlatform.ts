/** The hosts that the game runs on. */
export enum Platform {
  EDITOR = 'editor',
  KUAIKAN = 'h5_kuaikan',
  WECHAT = 'h5_wechat',
  BYTEDANCE = 'h5_bytedance',
  VIVO = 'h5_vivo',
  BAIDU = 'h5_baidu',
  OPPO = 'h5_oppo',
  QQ = 'h5_qq',
  ANDROID_233 = 'android_233',
  ANDROID_XIAOMI = 'android_xiaomi',
  ANDROID_VIVO = 'android_vivo',
  ANDROID_OPPO = 'android_oppo',
  ANDROID_oyahoo = 'android_ohayoo',
  ANDROID_MMY = 'android_mmy',
  ANDROID_4399 = 'android_4399',
  ANDROID_DOUYIN = 'android_bytedance',
  GOOGLE = 'Google',
  Ios = 'ios',
  KuaiShou = 'kuaishou',
  HUAWEI_QUICK = 'huawei',
  WEB_LINK = 'weblink',
  BiliBili = 'bilibili',
  H5d233 = 'h5d233',
  PPX = 'ppx',
  Implode = 'implode',
  HwIos = 'HwIos',
}

/** The columns of the switch server's records. */
export type SwitchColumn =
  | 'h5_wechat'
  | 'h5_bytedance'
  | 'h5_oppo'
  | 'h5_vivo'
  | 'h5_qq'
  | 'h5_kuaikan'
  | 'android_google'
  | 'android_vivo'
  | 'android_233'
  | 'android_4399'
  | 'android_xiaomi'
  | 'h5_baidu'
  | 'ios'
  | 'implode'
  | 'kuaishou';

const COLUMNS: Partial<Record<Platform, SwitchColumn>> = {
  [Platform.KUAIKAN]: 'h5_kuaikan',
  [Platform.WECHAT]: 'h5_wechat',
  [Platform.BYTEDANCE]: 'h5_bytedance',
  [Platform.VIVO]: 'h5_vivo',
  [Platform.OPPO]: 'h5_oppo',
  [Platform.QQ]: 'h5_qq',
  [Platform.ANDROID_233]: 'android_233',
  [Platform.ANDROID_XIAOMI]: 'android_xiaomi',
  [Platform.ANDROID_VIVO]: 'android_vivo',
  [Platform.ANDROID_4399]: 'android_4399',
  [Platform.GOOGLE]: 'android_google',
  [Platform.Ios]: 'ios',
  [Platform.KuaiShou]: 'h5_kuaikan',
};

/** Where a host finds its value in a switch record; hosts without a column of their own share one. */
export const switchColumn = (platform: Platform): SwitchColumn => COLUMNS[platform] ?? 'h5_baidu';
