import { pageLanguage } from '@/host/PageNotice';

/**
 * With the satisfies clause below, a text that lacks one of the four languages doesn't compile,
 * while the table keeps its exact keys.
 */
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
  hostAsks: { zh: '小游戏平台', zh_tw: '小遊戲平台', en: 'Your games app', jp: 'ゲームアプリ' },
  yes: { zh: '好的', zh_tw: '好的', en: 'OK', jp: 'OK' },
  shortcut: {
    zh: '把游戏图标放到手机桌面？',
    zh_tw: '把遊戲圖示放到手機桌面？',
    en: 'Put the game on your home screen?',
    jp: 'ホーム画面に\nゲームを追加しますか？',
  },
  sideBar: {
    zh: '这里是侧边栏。从这里进入游戏？',
    zh_tw: '這裡是側邊欄。從這裡進入遊戲？',
    en: 'This is the side bar. Start the game from here?',
    jp: 'サイドバーです。\nここからゲームを始めますか？',
  },
  share: {
    zh: '分享给朋友？其实没人会收到。',
    zh_tw: '分享給朋友？其實沒人會收到。',
    en: 'Share it with friends? We won’t really send it.',
    jp: '友だちにシェアしますか？\n本当には送られません。',
  },
  reminder: {
    zh: '允许游戏给你发提醒吗？',
    zh_tw: '允許遊戲傳送提醒給你嗎？',
    en: 'May the game remind you?',
    jp: 'ゲームからの\nお知らせを許可しますか？',
  },
  favourite: {
    zh: '把游戏设为常用？',
    zh_tw: '把遊戲設為常用？',
    en: 'Add the game to your favourites?',
    jp: 'お気に入りに\n追加しますか？',
  },
  back: { zh: '回到游戏', zh_tw: '回到遊戲', en: 'Back to the game', jp: 'ゲームに戻る' },
} satisfies Record<string, Words>;

/** The stand-ins' own words; a language that they don't speak counts as the page's. */
export const wordsIn = (language: string): Say => {
  // The font row doubles as the list of known languages: 'en' is found there and used as it is,
  // 'fr' is not, so pageLanguage decides from the browser's language.
  const column =
    language in TEXTS.font ? (language as keyof Words) : pageLanguage(globalThis.navigator?.language ?? '');
  // The column is fixed by now; another language needs another call of wordsIn.
  return (text) => TEXTS[text][column];
};
export type StandInText = keyof typeof TEXTS;
export type Say = (text: StandInText) => string;
