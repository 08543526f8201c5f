import { seededRandom } from '@/engine';
import { Climber } from '@/games/climb/testing/Climber';
import { Hand } from '@/games/climb/testing/Hand';
import { ledgesOf } from '@/games/climb/testing/ledges';
import { climbOf, openClimb } from '@/games/climb/testing/openClimb';

/** Seconds until something seen moves the finger, share of a stroke that it misses, seconds of thinking. */
export const HANDS = {
  quick: { delay: 0.16, miss: 0.08, thinks: 0.2 },
  patient: { delay: 0.2, miss: 0.12, thinks: 0.4 },
  beginner: { delay: 0.25, miss: 0.2, thinks: 1 },
};

export interface Order {
  hand: keyof typeof HANDS;
  seed: number;
}

const HOUR = 3600;

/** Seconds at which each terrace was reached, from the meadow to the summit. */
export async function play({ hand, seed }: Order): Promise<number[]> {
  const ledges = ledgesOf();
  const finger = new Hand(climbOf(await openClimb()), HANDS[hand], seededRandom(seed));
  const climber = new Climber(finger, ledges, HANDS[hand].thinks);
  await climber.climbTo(ledges.length - 1, HOUR);
  return climber.reached.filter((_, i) => ledges[i]!.flight !== ledges[i - 1]?.flight);
}
