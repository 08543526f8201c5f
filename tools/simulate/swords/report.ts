/*
 * Simulates seeded runs for each entry of SKILLS and boils them down to printed tables and
 * measures with limits. Two lists of orders go out at once, one without a height and one at TALL,
 * and come back in the same order as `usual` and `tall`. The tables show both sets, while the
 * measures rest mainly on the usual one.
 */
import type { Outcome, Run } from '../Simulation';
import type { Order, Run as Played } from './play';
import { SKILLS } from './players';

const DRAGONS = [1, 2, 3, 4, 5];
/** What a phone with a camera in its window leaves free. */
const TALL = 1450;

/** Runs from the first dragon on, for each kind of player. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const play = (order: Order) => run<Played>(order);
  // With 2 seeds, each skill gets seeds 1 and 2, so the two lists differ only in height.
  const orders = (height?: number): Order[] =>
    SKILLS.flatMap(({ name }) => Array.from({ length: seeds }, (_, i) => ({ skill: name, seed: i + 1, height })));
  const [usual, tall] = await Promise.all([orders(), orders(TALL)].map((list) => Promise.all(list.map(play))));

  // Of four runs that beat 0, 1, 3 and 5 dragons, half count for dragon 3. Needs at least one run
  // of that skill.
  const beat = (runs: readonly Played[], skill: string, dragon: number): number => {
    const mine = runs.filter((one) => one.skill === skill);
    return mine.filter(({ beaten }) => beaten >= dragon).length / mine.length;
  };
  const row = (runs: readonly Played[], skill: string): string => {
    const mine = runs.filter((one) => one.skill === skill);
    const shares = DRAGONS.map((dragon) => `${Math.round(100 * beat(runs, skill, dragon))}%`.padStart(6));
    const seconds = mine.reduce((sum, one) => sum + one.seconds, 0) / mine.length;
    return `${skill.padEnd(12)}${shares.join('')}${(seconds / 60).toFixed(1).padStart(8)}`;
  };
  const table = (title: string, runs: readonly Played[]): string[] => [
    `${title.padEnd(12)}${DRAGONS.map((dragon) => String(dragon).padStart(6)).join('')} minutes`,
    ...SKILLS.map(({ name }) => row(runs, name)),
    '',
  ];
  // Failing both tries is the complement: shares of 0.5 and 0.6 give 1 - 0.5 * 0.4, or 80%.
  const [first, second] = ['first run', 'second run'].map((skill) => beat(usual!, skill, 1));
  const share = (name: string, value: number, limit: object) => ({ name, value: 100 * value, unit: '%', ...limit });
  return {
    tables: [...table('Dragons', usual!), ...table('Tall window', tall!)],
    measures: [
      share('beginners: first dragon in two tries', 1 - (1 - first!) * (1 - second!), { limit: 75, min: true }),
      share('good players: fifth dragon met', beat(usual!, 'good', 4), { limit: 75, min: true }),
      share('who only waits: second dragon', beat(usual!, 'waits', 2), { limit: 10 }),
      share('runs without an end', [...usual!, ...tall!].filter(({ isOver }) => !isOver).length, { limit: 0 }),
    ],
  };
}
