import type { Texts } from '../../tools/build/types';

/** Heroes, teams and boards of the tower shooters. */
const names: Texts = {
  阿飞: { en: 'Ace', jp: 'エース' },
  星星: { en: 'Stella', jp: 'ステラ' },
  壮壮: { en: 'Bruno', jp: 'ブルーノ' },
  嗷嗷: { en: 'Rex', jp: 'レックス' },
  萝萝: { en: 'Carrie', jp: 'キャリー' },
  发条铁拳: { en: 'Clockwork Fists', jp: 'ぜんまいパンチ' },
  恐龙火箭: { en: 'Dino Rocket', jp: '恐竜ロケット' },
  魔法南瓜: { en: 'Magic Pumpkin', jp: 'まほうカボチャ' },
};

/** They follow a hero's name. */
const boosts: Texts = {
  的射速: { en: ' speed', jp: 'の連射' },
  的攻击: { en: ' power', jp: 'の攻撃' },
  的子弹: { en: ' bullets', jp: 'の弾数' },
  的穿透: { en: ' piercing', jp: 'の貫通' },
  的暴击: { en: ' crits', jp: 'の会心' },
  的技能: { en: ' skill', jp: 'のスキル' },
};

export default {
  ...names,
  ...boosts,
  点击任意处继续: { en: 'Tap anywhere to go on', jp: 'タップで続ける' },
  '巨蟒夹着尾巴逃走了！': { en: 'It ran, and forgot most of itself!', jp: 'しっぽを巻いて逃げていった！' },
  '它只是想进来坐坐……': { en: 'It only wanted to come in …', jp: 'ちょっと入りたかっただけ…' },
  选一个齿轮: { en: 'Take a gear', jp: 'ギアを選ぼう' },
} satisfies Texts;
