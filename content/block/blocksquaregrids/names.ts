/** Pictures of the skill blocks, by their ids. */
export const SKILL_BLOCKS = { 7: 'meteor', 8: 'rage', 9: 'push', 11: 'meat', 12: 'gold', 13: 'freeze' } as const;

/** Columns and rows of the bags. */
export const BAG_SIZES = [
  [2, 2],
  [2, 1],
  [3, 1],
] as const;
export const bagName = ([columns, rows]: readonly [columns: number, rows: number]) => `bag${columns}x${rows}`;

/** A block has three pictures: awake, asleep, at work. */
export const moods = (name: string) => [name, `${name}-gray`, `${name}-action`] as const;
