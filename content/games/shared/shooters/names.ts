/** The heroes' pictures by the numbers under which tables know them; the screens must not carry the drawings along. */
export const HERO_NAMES: Readonly<Record<number, string>> = {
  1: 'cog',
  4: 'rocket',
  6: 'witch',
  7: 'bear',
  8: 'dino',
  11: 'farmer',
};
export const TEAMS = [1, 2, 3] as const;
/** Who calls a skill; tall hats reach over its sheet. */
export const BANNER = { w: 434, h: 210 };
