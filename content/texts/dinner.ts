import type { Texts } from '../../tools/build/types';

/** Amy's street. */
const street: Texts = {
  '左边！不对，另一个左边！': { en: 'Left! No, the other left!', jp: '左！違う、もう一つの左！' },
  '草莓味的，快来！': { en: 'It’s strawberry. Hurry!', jp: 'いちご味よ。急いで！' },
  '谁拿了我的勺子？': { en: 'Who took my spoon?', jp: '私のスプーンは？' },
  '漂亮！给你留一块！': { en: 'Nice! I’ll save you a slice!', jp: 'お見事！一切れ残しとくね！' },
  '车来了！快打车！': { en: 'Shoot the van!', jp: '車が来る！車を撃って！' },
  '我的蛋糕……': { en: 'My cake…', jp: '私のケーキが……' },
  '快！快！': { en: 'Quick! Quick!', jp: '早く！早く！' },
  '打车！': { en: 'Hit the van!', jp: '車を撃って！' },
  '它来了！': { en: 'It’s coming!', jp: '来るよ！' },
  '蛋糕在抖！': { en: 'My cake shakes!', jp: 'ケーキが揺れてる！' },
  '车拆掉了 {0}%': { en: 'Van wrecked: {0}%', jp: '車を{0}%破壊' },
  '国王吃饱了 {0}%': { en: 'The king is {0}% full', jp: '王様は{0}%満腹' },
  '人人有蛋糕！': { en: 'Cake for everyone!', jp: 'みんなでケーキ！' },
  '蛋糕被吃光了……': { en: 'They ate it all…', jp: '全部食べられた……' },
  技能正在cd: { zh_tw: '技能冷卻中', en: 'Not ready yet', jp: 'まだ準備中' },
};

const gain = (en: string, jp: string) => ({
  en: `${en}<br/><color=#3f9a1f>+{0}</c>`,
  jp: `${jp}<br/><color=#3f9a1f>+{0}</c>`,
});
/** King Grumm's dinner, and the cards in his chests. */
const dinner: Texts = {
  国王吃撑了: { en: 'The king is full!', jp: '王様は満腹！' },
  被当成晚饭了: { en: 'Dinner is served…', jp: '夕飯にされた……' },
  全队: { en: 'Party', jp: '全員' },
  '生命上限<br/><color=#3f9a1f>+{0}</c>': gain('Max health', '最大体力'),
  '回复生命<br/><color=#3f9a1f>{0}</c>': {
    en: 'Heals<br/><color=#3f9a1f>{0}</c>',
    jp: '体力回復<br/><color=#3f9a1f>{0}</c>',
  },
  '吸血几率<br/><color=#3f9a1f>+{0}</c>': gain('Drain chance', '吸血率'),
  '受到伤害<br/><color=#3f9a1f>-{0}</c>': {
    en: 'Damage taken<br/><color=#3f9a1f>-{0}</c>',
    jp: '被ダメージ<br/><color=#3f9a1f>-{0}</c>',
  },
  '射速<br/><color=#3f9a1f>+{0}</c>': gain('Fire rate', '連射'),
  '暴击率<br/><color=#3f9a1f>+{0}</c>': gain('Crit chance', '会心率'),
  '暴击伤害<br/><color=#3f9a1f>+{0}</c>': gain('Crit damage', '会心ダメージ'),
  '子弹<br/><color=#3f9a1f>+{0}</c>': gain('Bullets', '弾数'),
  '攻击<br/><color=#3f9a1f>+{0}</c>': gain('Attack', '攻撃'),
  '10秒内回复<br/><color=#3f9a1f>{0}</c>': {
    en: 'Heals in 10 s<br/><color=#3f9a1f>{0}</c>',
    jp: '10秒で回復<br/><color=#3f9a1f>{0}</c>',
  },
  '吸血量<br/><color=#3f9a1f>+{0}</c>': gain('Drain amount', '吸血量'),
  '加入队伍<br/>还带来生命': { en: 'Joins you and<br/>brings health', jp: '仲間になり<br/>体力も増える' },
  '闪避<br/><color=#3f9a1f>+{0}</c>': gain('Dodge', '回避'),
};

export default { ...street, ...dinner } satisfies Texts;
