import type { IconName } from '@content/interface/draw/icons';

/** Where the lane stands, unless a game says otherwise: everything below it belongs to the game's machine. */
export const LIFT = 540;
/** The machine begins here, seen from the window's centre. */
export const EDGE = 2;
/** The chest of the next gifts, by their quality. */
export const CHESTS = ['chest', 'gift', 'coinChest', 'gemChest'] as const satisfies readonly IconName[];
