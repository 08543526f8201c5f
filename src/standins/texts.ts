import { pageLanguage } from '@/host/PageNotice';

type Words = Record<'zh' | 'zh_tw' | 'en' | 'jp', string>;

const TEXTS = {
  /** The family that the page loads for the language. */
  font: { zh: 'Noto zh', zh_tw: 'Noto zh_tw', en: 'Noto en', jp: 'Noto jp' },
  sponsor: {
    zh: '这里本来是广告。可我们只是齿轮，什么也不卖！',
    zh_tw: '這裡本來是廣告。可我們只是齒輪，什麼也不賣！',
    en: 'An ad goes here. But we’re just gears. We have nothing to sell!',
    jp: 'ここは広告の場所。\nでも、ぼくらは歯車。\n売るものなんてないよ！',
  },
  rewardIn: { zh: '奖励倒计时', zh_tw: '獎勵倒數', en: 'Reward in', jp: '報酬まで' },
  closing: { zh: '关闭后没有奖励', zh_tw: '關閉後沒有獎勵', en: 'Close: no reward', jp: '閉じると報酬なし' },
  rewarded: { zh: '获得奖励！', zh_tw: '獲得獎勵！', en: 'Reward earned!', jp: '報酬ゲット！' },
  purchase: { zh: '确认购买', zh_tw: '確認購買', en: 'Buy this?', jp: '購入の確認' },
  pretendMoney: {
    zh: '这是假装付款，不会扣钱。',
    zh_tw: '這是假裝付款，不會扣錢。',
    en: 'Pretend money. You won’t be charged.',
    jp: 'おためし購入です。\nお金はかかりません。',
  },
  cancel: { zh: '取消', zh_tw: '取消', en: 'Cancel', jp: 'やめる' },
  thanks: { zh: '谢谢！', zh_tw: '謝謝！', en: 'Thank you!', jp: 'ありがとう！' },
  storePage: {
    zh: '应用商店会在这里打开，给我们评分。',
    zh_tw: '應用程式商店會在這裡開啟，為我們評分。',
    en: 'The store would open here for your rating.',
    jp: 'ここでストアが開き、\n評価できます。',
  },
  back: { zh: '回到游戏', zh_tw: '回到遊戲', en: 'Back to the game', jp: 'ゲームに戻る' },
} satisfies Record<string, Words>;

/** The stand-ins' own words; a language that they don't speak counts as the page's. */
export const wordsIn = (language: string): Say => {
  const column = language in TEXTS.font ? (language as keyof Words) : pageLanguage();
  return (text) => TEXTS[text][column];
};
export type StandInText = keyof typeof TEXTS;
export type Say = (text: StandInText) => string;
