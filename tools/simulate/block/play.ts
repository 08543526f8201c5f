/*
 * Runs one campaign in the block world and returns its story. Without a habit the world's own way
 * of playing stands; with one, `playBoard` gets a hand made by `good` from that habit, and the
 * campaign receives the altered world directly.
 */
import { Campaign, type Order, type Story } from '../Campaign';
import { WORLDS } from '../World';
import { good, type Habit } from './hands';
import { playBoard } from './playBoard';

/** What a good hand could always do: none of it should be best. */
export const HABITS = {
  'never merges': { merges: false },
  'never joins windows': { joins: false },
  'feeds the first window': { feeds: 1 },
  'feeds the second window': { feeds: 2 },
  'feeds the third window': { feeds: 3 },
  'army buffs only': { likes: [3, 7, 9] },
  'field buffs only': { likes: [10, 12, 13, 18, 19] },
} satisfies Record<string, Habit>;

export interface BlockOrder extends Order {
  habit?: keyof typeof HABITS;
}

/** Somebody's way through the block world. */
export const play = ({ habit, ...order }: BlockOrder): Promise<Story> => {
  const { blocks } = WORLDS;
  if (!habit) return new Campaign({ ...order, world: 'blocks' }).play();
  const hand = good(HABITS[habit]);
  // The derived object shadows only `play`, so the shared entry in `WORLDS` stays as it is for
  // other campaigns.
  const world = Object.create(blocks, { play: { value: (_: unknown, begin: never) => playBoard(hand, begin) } });
  return new Campaign(order, undefined, world).play();
};
