/*
 * Builds a simulation that plays a shooter with each mix of window height, player and gate choice,
 * once per seed, and sums the results up. The runs are handed to the caller's run function all
 * together; only when the last one is back are the table rows and the measures computed. One
 * measure counts runs without an end, and the caller may add more from the win rates.
 */
import type { Measure } from '../../bench/Measure';
import type { Simulation } from '../Simulation';
import type { Choice } from './players';
import type { Order, Played } from './playShooter';

const CHOICES: readonly Choice[] = ['best', 'any', 'worst'];

/**
 * Numeric order puts 'stage 9' before 'stage 10', which plain text order would not.
 */
const inOrder = (a: Played['done'], b: Played['done']): number =>
  String(a).localeCompare(String(b), 'en', { numeric: true });
const middle = (list: readonly Played['done'][]): Played['done'] => list.toSorted(inOrder)[list.length >> 1] ?? '';

/** Runs of a shooter: each kind of player takes the best, any or the worst side of every gate. */
export const simulateShooter =
  (
    players: readonly { name: string }[],
    heights = [1334],
    /** What else must hold; `won`: percent of the runs. */
    more: (won: (player: string, choice: Choice) => number) => Measure[] = () => [],
  ): Simulation['simulate'] =>
  async (run, seeds) => {
    // Seeds count from 1, and each kind gets the same ones. Three players, three choices, one
    // height and 20 seeds make 180 runs.
    const play = async (order: Omit<Order, 'seed'>): Promise<Played[]> =>
      Promise.all(Array.from({ length: seeds }, (_, i) => run<Played>({ ...order, seed: i + 1 })));
    const kinds = heights.flatMap((height) =>
      players.flatMap(({ name: player }) => CHOICES.map((choice) => ({ height, player, choice }))),
    );
    const all = await Promise.all(kinds.map(play));
    const row = (runs: readonly Played[]): string => {
      const { height, player, choice } = runs[0]!;
      // A run without an end has win at null and counts as lost here too.
      const lost = runs.filter(({ win }) => !win);
      const won = `${Math.round(100 - (100 * lost.length) / runs.length)} %`;
      const seconds = Math.round(Number(middle(runs.map((one) => one.seconds))));
      const cells = [String(height).padEnd(7), player.padEnd(12), choice.padEnd(7), won.padEnd(6)];
      return `${cells.join('')}${String(seconds).padStart(7)}  ${middle(lost.map(({ done }) => done))}`;
    };
    // Pools the runs of all heights and does not round, unlike the table.
    const won = (player: string, choice: Choice): number => {
      const runs = all.flat().filter((one) => one.player === player && one.choice === choice);
      return (100 * runs.filter(({ win }) => win).length) / runs.length;
    };
    const endless = all.flat().filter(({ win }) => win === null).length;
    const measures: Measure[] = [{ name: 'runs without an end', value: endless, unit: '', limit: 0 }, ...more(won)];
    return {
      tables: ['height player      choice won   seconds  how far lost runs went', ...all.map(row), ''],
      measures,
    };
  };
