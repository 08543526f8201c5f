import type { CardLevelRow, CardRow, RaffleRow, SlotRow, SummonRow } from '@/player/tables/rows';
import { cardStrength, diamonds } from './curves';

/** The bonus kinds that battles read; food grows in the card world only. */
export const Bonus = { Attack: 1, Hp: 2, BaseHp: 3, Food: 4, CritRate: 6, CritDamage: 7, ResultGold: 8 } as const;
const Quality = { Legendary: 1, Epic: 2, Rare: 3, Common: 4 } as const;
export const CARD_LEVELS = 10;
/** A card's bonus at the top level is this many times its first. */
const TOP = 2.5;

export type Card = [name: string, info: string, bonus: [kind: number, first: number][]];

/** From the rarest to the most common. */
export type Deck = Record<keyof typeof Quality, Card[]>;

export const CARDS: Deck = {
  Legendary: [
    [
      '万能扳手',
      '没有它拧不动的，只有不想拧的',
      [
        [Bonus.Attack, 0.2],
        [Bonus.Hp, 0.1],
      ],
    ],
    [
      '外婆的拖鞋',
      '射程无限，百发百中',
      [
        [Bonus.CritRate, 0.06],
        [Bonus.CritDamage, 0.2],
      ],
    ],
    ['会下金蛋的鹅', '脾气大，产量更大', [[Bonus.ResultGold, 0.25]]],
    [
      '永不熄灭的烧烤架',
      '闻到香味，基地自己站直了',
      [
        [Bonus.BaseHp, 0.3],
        [Bonus.Hp, 0.1],
      ],
    ],
  ],
  Epic: [
    ['双头斧', '一头砍树，一头点头', [[Bonus.Attack, 0.13]]],
    ['乌龟壳浴缸', '防御时也要保持清洁', [[Bonus.Hp, 0.13]]],
    ['四叶草三明治', '咬到哪片都是幸运', [[Bonus.CritRate, 0.04]]],
    [
      '特大号弹弓',
      '需要两个人拉，一个人后悔',
      [
        [Bonus.CritDamage, 0.15],
        [Bonus.Attack, 0.05],
      ],
    ],
    ['存钱罐猪将军', '吃得越多，吐得越多', [[Bonus.ResultGold, 0.15]]],
    ['会咬人的大门', '欢迎光临，请小心手指', [[Bonus.BaseHp, 0.2]]],
    [
      '午睡闹钟',
      '响了三次，没人起来',
      [
        [Bonus.Hp, 0.08],
        [Bonus.Attack, 0.05],
      ],
    ],
    [
      '打嗝的火龙',
      '刚吃完辣椒，请排队',
      [
        [Bonus.Attack, 0.08],
        [Bonus.CritRate, 0.02],
      ],
    ],
  ],
  Rare: [
    ['铁头盔汤锅', '打仗是盔，吃饭是锅', [[Bonus.Hp, 0.08]]],
    ['磨刀石', '也能磨脚后跟', [[Bonus.Attack, 0.08]]],
    ['望远镜', '看得见敌人，也看得见午饭', [[Bonus.CritRate, 0.025]]],
    ['辣椒炸弹', '哭着赢也是赢', [[Bonus.CritDamage, 0.1]]],
    ['尖刺仙人掌', '最省钱的围墙', [[Bonus.BaseHp, 0.12]]],
    ['藏宝图', '上面标着上次的野餐地点', [[Bonus.ResultGold, 0.09]]],
    [
      '弹簧靴',
      '进攻快，刹车随缘',
      [
        [Bonus.Attack, 0.05],
        [Bonus.CritRate, 0.01],
      ],
    ],
    [
      '稻草人',
      '至今未尝败绩',
      [
        [Bonus.BaseHp, 0.07],
        [Bonus.Hp, 0.04],
      ],
    ],
    [
      '冰镇西瓜',
      '打累了，切一块',
      [
        [Bonus.Hp, 0.07],
        [Bonus.ResultGold, 0.02],
      ],
    ],
    [
      '大喇叭',
      '先在气势上赢三分',
      [
        [Bonus.CritDamage, 0.07],
        [Bonus.Attack, 0.03],
      ],
    ],
  ],
  Common: [
    ['普通的棒子', '真的很普通', [[Bonus.Attack, 0.05]]],
    ['木头盾牌', '前身是一扇厕所门', [[Bonus.Hp, 0.05]]],
    ['补墙胶带', '基地主要靠它', [[Bonus.BaseHp, 0.08]]],
    ['破洞口袋', '金币掉出来，还得捡回去', [[Bonus.ResultGold, 0.05]]],
    ['幸运袜子', '赢球那天起就没洗过', [[Bonus.CritRate, 0.015]]],
    ['红色手套', '据说会让拳头快三倍', [[Bonus.CritDamage, 0.06]]],
    [
      '啃过的骨头',
      '味道还在，士气就在',
      [
        [Bonus.Attack, 0.03],
        [Bonus.Hp, 0.02],
      ],
    ],
    [
      '早餐煎蛋',
      '单面，流心，加攻击',
      [
        [Bonus.Hp, 0.04],
        [Bonus.Attack, 0.01],
      ],
    ],
    [
      '小旗子',
      '插在哪里，哪里就是我们的',
      [
        [Bonus.BaseHp, 0.05],
        [Bonus.Attack, 0.02],
      ],
    ],
    [
      '回旋镖',
      '总有一天会回来',
      [
        [Bonus.CritRate, 0.008],
        [Bonus.CritDamage, 0.03],
      ],
    ],
  ],
};

/**
 * A card's bonuses from level to level, in whole per cent, as the screens show them: each level raises at least one of them
 * by what one can see.
 */
function growth(bonus: Card[2], strength: number): number[][] {
  const levels: number[][] = [];
  for (let step = 0; step < CARD_LEVELS; step++) {
    const before = levels.at(-1) ?? bonus.map(() => 0);
    const curve = 1 + ((TOP - 1) * step) / (CARD_LEVELS - 1);
    const now = bonus.map(([, first], i) => Math.max(1, before[i]!, Math.round(100 * strength * first * curve)));
    if (now.every((value, i) => value === before[i])) now[0]!++;
    levels.push(now);
  }
  return levels;
}

/** Picture `card<id>` shows what the card is called. */
export const cardTable = (deck: Deck, strength = 1): readonly CardRow[] =>
  Object.entries(deck)
    .flatMap(([quality, cards]) => cards.map((card) => ({ quality: Quality[quality as keyof typeof Quality], card })))
    .map(({ quality, card: [name, info, bonus] }, i) => ({
      id: i + 1,
      quality,
      name,
      info,
      icon: `card${i + 1}`,
      influence: bonus.map(([kind]) => kind).join(','),
      ...Object.fromEntries(
        growth(bonus, strength).map((values, l) => [`level${l + 1}`, values.map((value) => value / 100).join(',')]),
      ),
    }));
export const cardsCfg = cardTable(CARDS, cardStrength);

/** Copies for the next level, by quality; the top level asks for none. */
const copies = {
  common: [2, 4, 7, 11, 16, 23, 32, 44, 60],
  rare: [2, 3, 5, 8, 12, 17, 24, 32, 42],
  epic: [1, 2, 3, 5, 8, 11, 15, 20, 26],
  legendary: [1, 1, 2, 3, 4, 5, 7, 9, 12],
};
export const cardLevelConsumption: readonly CardLevelRow[] = Array.from({ length: CARD_LEVELS }, (_, i) => ({
  id: i + 1,
  level: i + 1,
  ...(i + 1 < CARD_LEVELS && Object.fromEntries(Object.entries(copies).map(([quality, list]) => [quality, list[i]]))),
}));

/** Draws to the next summon level, and the chances in percent. */
const SUMMON: [experience: number, common: number, rare: number, epic: number, legendary: number][] = [
  [10, 70, 25, 4.5, 0.5],
  [20, 67, 26.5, 5.7, 0.8],
  [40, 64, 28, 6.9, 1.1],
  [70, 61, 29, 8.5, 1.5],
  [110, 58, 30, 10, 2],
  [170, 55, 31, 11.4, 2.6],
  [250, 51, 32.5, 13.2, 3.3],
  [350, 47, 34, 15, 4],
  [500, 43, 35, 17, 5],
  [0, 39, 36, 19, 6],
];
export const summonLevel: readonly SummonRow[] = SUMMON.map(([experience, common, rare, epic, legendary], i) => ({
  id: i + 1,
  level: i + 1,
  ...(experience && { experience }),
  common,
  rare,
  epic,
  legendary,
}));

/** The draw buttons from left to right: a video, one card, ten cards. Only a row with two prices above 0 can have a red dot. */
export const raffleConsumeCfg: readonly RaffleRow[] = [
  { id: 1, Num: 1, Type: 1, Consume: [1, 0] },
  { id: 2, Num: 1, Type: 2, Consume: [1, diamonds.card] },
  { id: 3, Num: 10, Type: 2, Consume: [0, diamonds.tenCards] },
];

/** A slot can be opened when all before it are. */
const slot = (id: number, Type: number, VideoNum: number, price: number): SlotRow => ({
  ID: id,
  /** The slot that has to be open before. */
  SlotNum: id - 1,
  Type,
  VideoNum,
  Consume: [0, price],
  Text: '先开前一格',
});
export const slotCfg = [
  slot(1, 1, 0, 0),
  slot(2, 1, 0, 0),
  slot(3, 2, 2, 0),
  slot(4, 3, 0, 600),
  slot(5, 2, 5, 0),
  slot(6, 3, 0, 2000),
];
