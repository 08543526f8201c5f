import type { LaneGame } from '@/games/lanegame/rules/LaneGame';
import type { Bet } from '@/games/slot/SlotEvoluGameData';

/** Somebody who plays a small game on the lane. */
export interface Habit {
  readonly name: string;
  /** Seconds until a tap, from and to. */
  readonly delay: readonly [number, number];
  /** One of the offered gifts; 0 waits for a better chest. */
  pick(game: LaneGame, offer: readonly number[]): number;
  /** How much the machine gets to eat. */
  bet(game: LaneGame, meat: number): Bet;
}

const BIG: Bet = 5;
const AT_THE_GATE = -120;
const any: Habit['pick'] = (game, offer) => game.oneOf(offer);
/** The rarest one. */
const best: Habit['pick'] = (game, offer) => {
  const rare = (id: number): number => game.profile.tables.getBuffCfg(id).buffQuality;
  return [...offer].sort((a, b) => rare(b) - rare(a))[0]!;
};
/** Serves much when he could do so `times` over. */
const generous =
  (times: number): Habit['bet'] =>
  (game, meat) =>
    meat >= BIG * 3 * times && !(times < 3 && game.enemyList.some(({ x }) => x < AT_THE_GATE)) ? BIG : 1;

export const HABITS: readonly Habit[] = [
  { name: 'beginner', delay: [0.6, 3], pick: any, bet: generous(4) },
  { name: 'average', delay: [0.3, 1.5], pick: any, bet: generous(3) },
  { name: 'good', delay: [0.1, 0.6], pick: best, bet: generous(2) },
];
