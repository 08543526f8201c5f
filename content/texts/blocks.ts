import type { Texts } from '../../tools/build/types';

/** The board of the block world, and what its level-ups offer: {0} is the buff's value, a share is written out. */
export default {
  升级啦: { en: 'Level Up!', jp: 'レベルアップ！' },
  没有空位置: { en: 'No free slot', jp: '空きがありません' },
  全都要: { en: 'Take all', jp: '全部もらう' },
  流星积木: { zh: '流星积木\n砸中所有敌人', en: 'Meteor block\nhits all enemies', jp: '流星ブロック\n敵全員に命中' },
  怒火积木: { zh: '怒火积木\n士兵暴怒', en: 'Rage block\nenrages soldiers', jp: '怒りブロック\n兵士が激怒' },
  '每块士兵积木+{0}': { en: '+{0} on every soldier block', jp: '兵士ブロックごとに+{0}' },
  '结算金币+20%': { en: '+20% gold at the end', jp: '終了時のゴールド+20%' },
  '立刻得到{0}块肉': { en: '{0} meat at once', jp: 'すぐに肉{0}個' },
  击退积木: {
    zh: '击退积木\n吹退所有敌人',
    en: 'Wind block\npushes enemies back',
    jp: '突風ブロック\n敵を押し返す',
  },
  '出兵快12%': { en: 'Soldiers come 12% faster', jp: '出兵が12%早くなる' },
  肉块积木: { zh: '肉块积木\n不断产肉', en: 'Meat block\nbrings more meat', jp: '肉ブロック\n肉が増える' },
  '每次多出{0}名士兵': { en: '+{0} soldier from every producer', jp: '出兵ごとに兵士+{0}' },
  '场上士兵少受40%伤害': { en: 'Soldiers on the field take 40% less damage', jp: '場の兵士の被ダメージ-40%' },
  金币积木: {
    zh: '金币积木\n不断产金币',
    en: 'Gold block\nbrings more gold',
    jp: '金貨ブロック\nゴールド増加',
  },
  '场上敌人慢50%': { en: 'Enemies on the field are 50% slower', jp: '場の敵が50%遅くなる' },
  '场上士兵攻击+50%': { en: 'Soldiers on the field hit 50% harder', jp: '場の兵士の攻撃+50%' },
  场上士兵攻击翻倍: { en: 'Soldiers on the field hit twice as hard', jp: '場の兵士の攻撃が2倍' },
  场上近战士兵暴击伤害翻倍: { en: 'Melee crits on the field hit twice as hard', jp: '場の近接兵の会心ダメージが2倍' },
  冰冻积木: { zh: '冰冻积木\n冻住所有敌人', en: 'Freeze block\nfreezes all enemies', jp: '氷ブロック\n敵全員が凍る' },
  基地恢复一半血量: { en: 'Your base heals by half', jp: '基地が半分回復' },
  '场上近战士兵暴击率+25%': { en: 'Melee on the field: +25% crits', jp: '場の近接兵の会心率+25%' },
} satisfies Texts;
