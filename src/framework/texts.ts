import type { TextCfg } from './manager/LanguageMgr';

/** What the framework itself tells the player. It must be readable before any table is loaded. */
export const FrameworkText = {
  loadFailed: '加载失败，请检查网络后重试',
  saveFailed: '存储空间不足，进度可能无法保存',
  offline: '网络已断开，可以继续玩',
} as const;

export const frameworkTexts: TextCfg = {
  [FrameworkText.loadFailed]: {
    zh_tw: '載入失敗，請檢查網路後重試',
    en: 'Loading failed. Check your connection and try again.',
    jp: '読み込みに失敗しました。通信環境を確認してもう一度お試しください。',
  },
  [FrameworkText.offline]: {
    zh_tw: '網路已斷線，可以繼續玩',
    en: 'You’re offline. You can play on.',
    jp: 'オフラインです。このまま遊べます。',
  },
  [FrameworkText.saveFailed]: {
    zh_tw: '儲存空間不足，進度可能無法儲存',
    en: 'Your device is out of storage. Progress may not be saved.',
    jp: '空き容量が足りないため、進行状況を保存できないことがあります。',
  },
};
