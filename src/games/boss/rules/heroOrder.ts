/** The heroes in the order in which tables name them. */
export const HERO_ORDER = [1, 4, 6, 7, 8, 11];
/** The pool with the new hero, and his card. */
export const NEWCOMER = { pool: 29, gift: 14601 } as const;
