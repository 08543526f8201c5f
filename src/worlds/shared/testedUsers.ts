import type { WorldUserData } from '@/player';

/** The players that the testers' panel can help, by world: 0 main, 1 block, 2 card. Each world adds its own. */
export const testedUsers = new Map<number, () => WorldUserData>();
