import type { Texts } from '../../tools/build/types';

/** The small games on the battle lane, and what their gifts do. */
export default {
  起床: { en: 'Wake up!', jp: '起きろ！' },
  喂食: { en: 'Feed', jp: 'えさ' },

  '拆掉敌方基地 {0}%': { en: '{0}% of their home down', jp: '敵の拠点を{0}%破壊' },
  '波数:': { en: 'Wave ', jp: 'ウェーブ ' },
  炸弹: { en: 'Bomb', jp: 'ばくだん' },
  Buff: { en: 'Gift', jp: 'ギフト' },

  '这种士兵 +{0}': { en: 'These soldiers +{0}', jp: 'この兵士 +{0}' },
  '所有士兵 +{0}': { en: 'All soldiers +{0}', jp: '全兵士 +{0}' },
  '人少时 +{0}': { en: 'With few soldiers +{0}', jp: '少人数の時 +{0}' },
  '时代落后时 +{0}': { en: 'While an age behind +{0}', jp: '時代遅れの時 +{0}' },
  '首领 +{0}': { en: 'Bosses +{0}', jp: 'ボス +{0}' },
  '下次多 {0} 个兵': { en: 'Soldiers next time +{0}', jp: '次は兵士+{0}人' },
  士兵总是加倍: { en: 'Always twice as many', jp: 'いつも兵士2倍' },
  更易遇到首领: { en: 'Bosses turn up sooner', jp: 'ボス出現アップ' },
  更易升级时代: { en: 'New ages turn up sooner', jp: '新時代が\n来やすい' },
  立刻升级时代: { en: 'Next age, right now', jp: 'すぐに\n次の時代へ' },
  一名首领加入: { en: 'A boss joins you', jp: 'ボスが仲間に' },
  '提前 {0} 秒起床': { en: 'Wake up {0} s sooner', jp: '{0}秒早く起きる' },
  '下个技能 +{0}': { en: 'Next skill +{0}', jp: '次のスキル +{0}' },
  下次三个一样: { en: 'Next time, three alike', jp: '次は3つそろう' },
  '第二次起\n食物 +{0}': { en: 'Food from the 2nd dig on +{0}', jp: '2回目から\n食べ物 +{0}' },
  '绳子长 {0} 米': { en: 'Rope {0} m longer', jp: 'ロープ +{0}m' },
  最长的绳子: { en: 'The longest rope', jp: 'いちばん長いロープ' },
  '每次多挖 {0} 回': { en: '{0} more dig each time', jp: '掘る回数 +{0}' },
  最多连放三个技能: { en: 'Up to three skills', jp: 'スキル\n最大3連発' },
} satisfies Texts;
