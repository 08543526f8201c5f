import type { WalkerRow } from '@/player/tables/rows';
import { soldierId } from './assets';

/** What the soldiers of each age say to themselves while nobody fights: melee, ranged, heavy. */
export const TALK: [string, string, string][] = [
  ['谁吃了我的午饭？', '我的石头有名字，叫小明', '前面那块肉，它永远追不上'],
  ['今天练方阵，明天练圆阵', '我瞄的是太阳，真的', '它从来不忘记谁没给花生'],
  ['我的头盔里有只蜜蜂', '劫富济贫，我很贫', '马说它不想去'],
  ['帽子比剑贵', '站着不动，一天工资', '谁坐在炮管里？'],
  ['挖到一个铲子，用铲子', '口香糖别粘在扳机上', '倒车，请注意'],
  ['原力？我靠早餐', '正在更新，请勿关机', '我们为和平……和披萨而来'],
  ['抛锚了，字面意思', '别逗我笑，我会喷墨', '向左！它只会向左'],
  ['云很软，拳头很硬', '请问地面怎么走？', '下面的人记得打伞'],
  ['先生，您的背后也有钥匙吗', '现在是布谷点整', '水开了，我们冲！'],
  ['胡子要用砂纸刷', '我身上有七种颜色的饭渍', '别催，我才八百岁'],
  ['五分钟，再睡五分钟', '九十八、九十九……呼', '床单是我的披风'],
  ['棒子能变长，工资不能', '小心烫手的羽毛', '它昨天还是个蛋'],
];

/** Half the way across the window, and how far below its centre the three paths lie. */
const EDGE = 440;
const PATHS = [-466, -484, -502];
const SPEED = [52, 44, 36];
/** All begin again after so many seconds. Nobody overtakes another, and each has a time of his own to speak. */
const ROUND = 28;
const STARTS_AT = [1, 7, 4];
const SPEAKS_AT = [8, 20, 13];
const HEADS = [112, 112, 150];

/** `heads`: how high above the feet of each type its words begin. */
export const strollers = (talk: typeof TALK, heads = HEADS) =>
  talk
    .flatMap((texts, i) =>
      texts.map((Text, slot) => {
        const MoveFace = slot === 1 ? -1 : 1;
        const StartTime = STARTS_AT[slot]!;
        return {
          MyAge: i + 1,
          Soldier: soldierId(i + 1, slot + 1),
          XPos: -EDGE * MoveFace,
          YPos: PATHS[slot]!,
          MoveFace,
          MoveSpeed: SPEED[slot]!,
          StartTime,
          ResetTime: ROUND - StartTime,
          Text,
          TrxtPos: [20, heads[slot]!] as const,
          TrxtTime: SPEAKS_AT[slot]! - StartTime,
          TrxtSuTime: 4,
        };
      }),
    )
    .map((row, i): WalkerRow => ({ id: i + 1, ...row }));
export const dynamicsCfg = strollers(TALK);
