import { Converter } from 'opencc-js/cn2t';
import type { Texts } from '../../tools/build/types';
import ages from './ages';
import battle from './battle';
import bedtime from './bedtime';
import blocks from './blocks';
import board from './board';
import cardhouse from './cardhouse';
import cards from './cards';
import claw from './claw';
import climb from './climb';
import debug from './debug';
import dinner from './dinner';
import geese from './geese';
import generated from './generated';
import home from './home';
import lanegames from './lanegames';
import openKeys from './openKeys';
import platform from './platform';
import playroom from './playroom';
import rewards from './rewards';
import screens from './screens';
import shooters from './shooters';
import smallgames from './smallgames';
import soldiers from './soldiers';
import story from './story';
import walkers from './walkers';

/** One line for each file of this folder; of two rows for one text, the first file's counts. */
const areas: Texts[] = [
  home,
  battle,
  board,
  blocks,
  screens,
  ages,
  soldiers,
  cards,
  rewards,
  story,
  cardhouse,
  playroom,
  walkers,
  bedtime,
  geese,
  platform,
  claw,
  climb,
  dinner,
  debug,
  openKeys,
  shooters,
  lanegames,
  smallgames,
  generated,
];

const traditional = Converter({ from: 'cn', to: 'tw' });
/** What Taiwan calls by another name. The converter's own list is made for computer texts: 重裝 becomes 重灌 there. */
const TAIWAN = Object.entries({
  視頻: '影片',
  登錄: '登入',
  設置: '設定',
  數據: '資料',
  加載: '載入',
  保存: '儲存',
  打開: '開啟',
  支持: '支援',
  連接: '連線',
  聯繫: '聯絡',
  緩存: '快取',
  服務器: '伺服器',
  屏幕: '螢幕',
  圖標: '圖示',
  設備: '裝置',
  賬號: '帳號',
  組件: '元件',
  文件: '檔案',
  概率: '機率',
  錄像: '錄影',
  公元: '西元',
  冰棍: '冰棒',
  佈谷: '布穀',
  布谷: '布穀',
  籤: '簽',
  回覆: '回復',
  幾率: '機率',
  粘: '黏',
  溼: '濕',
  捱打: '挨打',
  剎車: '煞車',
  支付: '付款',
  添加: '加入',
  獲取: '取得',
  提交: '送出',
  丟失: '遺失',
  下發: '發放',
  用戶: '玩家',
  反饋: '意見回饋',
  禮包碼: '兌換碼',
  主螢幕: '主畫面',
  窗口: '窗戶',
  午飯: '午餐',
  晚飯: '晚餐',
  勺子: '湯匙',
  外賣: '外送',
  服務員: '服務生',
  工資: '薪水',
  投餵: '餵食',
  打傘: '撐傘',
  抓娃娃: '夾娃娃',
  創可貼: 'OK繃',
  牛角包: '可頌',
  煎蛋: '荷包蛋',
  小黃鴨: '黃色小鴨',
  大喇叭: '大聲公',
  航天: '太空',
  佔座: '佔位子',
  哦: '喔',
  '“': '「',
  '”': '」',
});
const taiwan = (chinese: string): string =>
  TAIWAN.reduce((text, [from, to]) => text.replaceAll(from, to), traditional(chinese));

type TextTable = Record<string, { zh?: string; zh_tw: string; en: string; jp: string }>;

/** Adds traditional Chinese. */
export const inAllLanguages = (texts: Texts): TextTable =>
  Object.fromEntries(
    Object.entries(texts).map(([chinese, row]) => [chinese, { zh_tw: taiwan(row.zh ?? chinese), ...row }]),
  );

let table: TextTable | undefined;

/** The table that every text is looked up in: Chinese source → the other languages. Tests ask for it thousands of times. */
export function textCfg(): TextTable {
  table ??= inAllLanguages(Object.assign({}, ...areas.toReversed()));
  return table;
}

export const textFiles = areas.length;
