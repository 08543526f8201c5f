import type { Texts } from '../../tools/build/types';

/** Heroes, teams and boards of the tower shooters. */
const names: Texts = {
  阿飞: { en: 'Ace', jp: 'エース' },
  星星: { en: 'Stella', jp: 'ステラ' },
  壮壮: { en: 'Bruno', jp: 'ブルーノ' },
  嗷嗷: { en: 'Rex', jp: 'レックス' },
  萝萝: { en: 'Carrie', jp: 'キャリー' },
  发条铁拳: { en: 'Iron Fists', jp: 'ぜんまい拳' },
  恐龙火箭: { en: 'Dino Rocket', jp: '恐竜ロケ' },
  魔法南瓜: { en: 'Pumpkin', jp: 'カボチャ' },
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
  '箱子 {0}/{1}': { en: '{0} of {1} boxes', jp: '箱 {0}/{1}' },
  点击任意处继续: { en: 'Tap anywhere to go on', jp: 'タップで続ける' },
  '巨蟒夹着尾巴逃走了！': { en: 'It ran, and forgot most of itself!', jp: 'しっぽを巻いて逃げていった！' },
  '它只是想进来坐坐……': { en: 'It only wanted to come in…', jp: 'ちょっと入りたかっただけ…' },
  '齿轮比尾巴更长久！': { en: 'Gears outlast any tail!', jp: 'ギアはしっぽより長持ち！' },
  近战兵: { en: 'Fighters', jp: '近接兵' },
  远程兵: { en: 'Shooters', jp: '射撃兵' },
  重装兵: { en: 'Heavies', jp: '重装兵' },
  全军: { en: 'All soldiers', jp: '全軍' },
  '{0}攻击<br/><color=#3f9a1f>+{1}</c>': {
    en: '{0} hit harder<br/><color=#3f9a1f>+{1}</c>',
    jp: '{0}の攻撃<br/><color=#3f9a1f>+{1}</c>',
  },
  '{0}<br/><color=#3f9a1f>{1}</c>几率成双': {
    en: '{0}: <color=#3f9a1f>{1}</c><br/>chance of two',
    jp: '{0}<br/><color=#3f9a1f>{1}</c>で2人',
  },
  '{0}暴击<br/><color=#3f9a1f>+{1}</c>': {
    en: '{0} crit more<br/><color=#3f9a1f>+{1}</c>',
    jp: '{0}の会心<br/><color=#3f9a1f>+{1}</c>',
  },
  '{0}齿轮快<br/><color=#3f9a1f>{1}</c>': {
    en: '{0} come faster<br/><color=#3f9a1f>+{1}</c>',
    jp: '{0}の生産<br/><color=#3f9a1f>+{1}</c>',
  },
  '冰冻更久<br/><color=#3f9a1f>+{1}</c>': {
    en: 'Freezing lasts longer<br/><color=#3f9a1f>+{1}</c>',
    jp: '氷結の時間<br/><color=#3f9a1f>+{1}</c>',
  },
  '陨石更强<br/><color=#3f9a1f>+{1}</c>': {
    en: 'Meteors hit harder<br/><color=#3f9a1f>+{1}</c>',
    jp: '隕石の威力<br/><color=#3f9a1f>+{1}</c>',
  },
  '狂暴更久<br/><color=#3f9a1f>+{1}</c>': {
    en: 'Rage lasts longer<br/><color=#3f9a1f>+{1}</c>',
    jp: '激怒の時間<br/><color=#3f9a1f>+{1}</c>',
  },
  '时代更快<br/><color=#3f9a1f>+{1}</c>': {
    en: 'Ages come faster<br/><color=#3f9a1f>+{1}</c>',
    jp: '時代の進み<br/><color=#3f9a1f>+{1}</c>',
  },
  倍率齿轮: { en: 'Power gear', jp: 'パワーギア' },
  '增速：': { en: 'Speed +', jp: '加速 ' },
  移除: { en: 'Remove', jp: '外す' },
  选一个齿轮: { en: 'Take a gear', jp: 'ギアを選ぼう' },
} satisfies Texts;
