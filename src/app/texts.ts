import type { TextCfg } from '@/framework';
import { TextConfig } from '@/player';

/** What the player sees before the table with all texts is there. */
export const firstTexts: TextCfg = {
  [TextConfig.Guide0]: { zh_tw: '開始載入', en: 'Loading', jp: '読み込み開始' },
};
