/** What the geese of each age say to themselves while nobody fights: melee, ranged, heavy. */
export const TALK: [string, string, string][] = [
  ['蛋蛋，坐好', '青蛙说再来一次', '看我弯道超车'],
  ['盾牌不许吃', '元老院决定：嘎', '里面没有人，真的'],
  ['谁咬了我的剑？', '面具？这是我的脸', '要几分熟？'],
  ['我的大副三周大了', '是帽子，不是早餐', '这船怎么这么香？'],
  ['车都得让我', '单曲循环：《嘎》', '有个轮子很有主见'],
  ['头盔是定做的', '我还没出生完呢', '六档只在紧急时用'],
];
/** Their necks are long. */
export const HEADS = [122, 122, 152];
