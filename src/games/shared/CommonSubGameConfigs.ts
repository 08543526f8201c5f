/*
 * Holds a built-in table of the small games, whose rows differ only in id, name and icon.
 */
import type { SubGameRow } from '@/player';

/**
 * `sort` falls as the id rises: id 0 gets 10 and id 9 gets 1, so an ascending sort puts id 9
 * first.
 */
const game = (id: number, name: string, iconName: string, iconType = 0): SubGameRow => ({
  ...{ id, name, iconName, iconType },
  unlockLevel: 4,
  constTime: 600,
  sort: 10 - id,
});

/** The small games, should their table be missing. */
export const CommonSubGameConfigs: readonly SubGameRow[] = [
  game(0, '击退巨蟒', 'qx_zy_dl'),
  game(1, '解救小美', 'qx_zy_zjmn'),
  game(2, '转刀打龙', 'qx_zy_lxdl'),
  game(3, '骰子世界', 'qx_zy_tzsj', 2),
  game(4, '齿轮时代机', 'qx_zy_clsgj'),
  game(5, '齿轮打龙', 'qx_zy_cldl'),
  game(6, '挖矿寻宝', 'qx_gdyx_hjkg', 1),
  game(7, '抓娃娃', 'qx_zy_zww', 1),
  game(8, '挥锤登山', 'qx_zy_zww', 1),
  game(9, '决战BOSS', 'qx_zy_zww', 1),
];
