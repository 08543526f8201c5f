import { BAG_SIZES, bagName, moods, SKILL_BLOCKS } from '@content/block/blocksquaregrids/names';
import { CELL, SHAPES } from '@content/block/blocksquaregrids/sizes';
import type { BagRow, BlockRow, BlockShopRow, LevelUpRow, RougeBuffRow } from '@/worlds/block/config/rows';

/** Every knob of the board. Turn one, run `npm run simulate -- --game block`, play. */

/** What soldier blocks 1 to 6 add to each cycle. Larger ones pay more for the same meat, and need less room. */
const EXTRAS = [1, 3, 6, 10, 16, 26];
/** What the skill blocks do each time a cycle ends. */
const SKILLS = { 7: 0.06, 8: 0.2, 9: 0.03, 11: 2, 12: 0.02, 13: 1.2 };
/** The cells of each bag, counted from 1, and its price. Those beside the producers stay free. */
const BAGS = [
  { cells: [16, 17, 22, 23], meat: 20 },
  { cells: [5, 6], meat: 30 },
  { cells: [31, 32, 33], meat: 40 },
];
const FIRST_BAG = 20;

const images = (name: string) => {
  const [Img, grayImg, actionImg] = moods(name);
  return { Img, grayImg, actionImg };
};

const soldierBlocks: BlockRow[] = SHAPES.map(({ rows, text, shopScale }, i) => ({
  ...{ ID: i + 1, Type: 1, ...images(`soldier${i + 1}`), EffectValue: EXTRAS[i]!, Odds: 1 },
  ...{ OccPos: rows, textPos: [text.x, text.y], shopScale },
}));
const skillBlocks = Object.entries(SKILL_BLOCKS).map(([id, name]): BlockRow => {
  const ID = Number(id) as keyof typeof SKILLS;
  return { ID, Type: 2, ...images(name), EffectValue: SKILLS[ID], Odds: 1, OccPos: [[1]], shopScale: 1 };
});
const bags = BAG_SIZES.map((size, i): BlockRow => {
  const [columns, rows] = size;
  const OccPos = Array.from({ length: rows }, () => Array.from({ length: columns }, () => 1));
  const image = { Img: bagName(size), grayImg: '', actionImg: '' };
  const y = rows > 1 ? -14 : -8;
  return {
    ...{ ID: FIRST_BAG + i, Type: 3, ...image, EffectValue: 0, Odds: 0, OccPos, shopScale: 1 },
    ...{ textPos: [0.2 * CELL, y], meatPos: [-0.33 * CELL, y] },
  };
});

export const BlockCfg = [...soldierBlocks, ...skillBlocks, ...bags];

export const BagCfg: BagRow[] = BAGS.map(({ cells, meat }, i) => ({
  ...{ ID: i + 1, BlockType: FIRST_BAG + i, BlockPos: cells, MeatConsume: meat },
}));

export const BlockShopCfg: BlockShopRow[] = [{ MeatNum: 7, TimeMuValue: 1.12 }];

/**
 * Levels of a battle: experience to the next one, and how much of it comes by itself each second. The first one waits
 * until a newcomer has laid his first blocks.
 */
const EXP = { first: 28, growth: 1.22, each: 0.5, levels: 30 };
export const LevelUpCfg: LevelUpRow[] = Array.from({ length: EXP.levels }, (_, i) => ({
  Level: i + 1,
  ...(i + 1 < EXP.levels && { REXP: Math.round(EXP.first * EXP.growth ** i) }),
  AutoEXP: EXP.each,
}));

/** Points of the battle, by quality. Who hesitates reaches the first level with four: something is within reach even then. */
const PRICES = [3, 4, 11, 20];
const [ONCE, BLOCK, LASTING] = [1, 2, 3] as const;

/** What it does, kind, quality, value, weight in the draw, picks for each battle. */
const BUFFS: [show: string, kind: 1 | 2 | 3, quality: number, value: number, weight: number, limit: number][] = [
  ['流星积木', BLOCK, 3, 7, 6, 2],
  ['怒火积木', BLOCK, 2, 8, 8, 2],
  ['每块士兵积木+{0}', LASTING, 4, 1, 4, 2],
  ['结算金币+20%', ONCE, 1, 0.2, 6, 3],
  ['立刻得到{0}块肉', ONCE, 1, 20, 10, 9],
  ['击退积木', BLOCK, 2, 9, 7, 2],
  ['出兵快12%', LASTING, 3, 0.12, 8, 3],
  ['肉块积木', BLOCK, 2, 11, 8, 2],
  ['每次多出{0}名士兵', LASTING, 3, 1, 9, 3],
  ['场上士兵少受40%伤害', LASTING, 1, 0.4, 7, 9],
  ['金币积木', BLOCK, 2, 12, 5, 2],
  ['场上敌人慢50%', LASTING, 1, 0.5, 7, 9],
  ['场上士兵攻击+50%', LASTING, 2, 0.5, 8, 9],
  ['场上近战士兵暴击伤害翻倍', LASTING, 2, 2, 5, 9],
  ['冰冻积木', BLOCK, 3, 13, 6, 2],
  ['立刻得到{0}块肉', ONCE, 2, 50, 7, 9],
  ['基地恢复一半血量', LASTING, 1, 0.5, 6, 9],
  ['场上士兵攻击翻倍', LASTING, 3, 1, 5, 9],
  ['场上近战士兵暴击率+25%', LASTING, 2, 0.25, 6, 9],
];
export const RougeBuffCfg: RougeBuffRow[] = BUFFS.map(([BuffShow, BuffType, quality, Value, Weight, SC], i) => ({
  ...{ ID: i + 1, Weight, SC, quality, Img: `buff${i + 1}`, Price: PRICES[quality - 1]!, BuffShow, Value, BuffType },
}));
