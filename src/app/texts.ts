import type { TextCfg } from '@/framework';
import { TextConfig } from '@/player';

/** What the player sees before the table with all texts is there. */
export const firstTexts: TextCfg = {
  [TextConfig.Guide0]: { zh_tw: '開始載入', en: 'Loading', jp: '読み込み開始' },
  '合理安排游戏时间，享受健康生活': {
    zh_tw: '本遊戲部分內容需另行付費，請注意遊戲時間，避免沉迷',
    en: 'Remember to take a break now and then',
    jp: 'ときどき休けいをとりながら遊ぼう',
  },
};
