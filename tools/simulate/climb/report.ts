/*
 * Has every kind of hand climb once per seed and turns the arrival times into a table of flights
 * and three measures. Each climb is a list of seconds, one for each terrace reached, so a short
 * list means a climb that was not finished.
 */
import { median } from '../../bench/Measure';
import type { Outcome, Run } from '../Simulation';
import { HANDS, type Order } from './play';

/**
 * A full climb has one time more than this, 17, because the start counts as well.
 */
const FLIGHTS = 16;

/** How long the mountain takes, and which flight holds people up. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const hands = Object.keys(HANDS) as Order['hand'][];
  const climbs = await Promise.all(
    hands.map((hand) => Promise.all(Array.from({ length: seeds }, (_, i) => run<number[]>({ hand, seed: i + 1 })))),
  );
  // Relies on the order of the keys in `HANDS`: quick, patient, beginner.
  const [, patient, beginners] = climbs;
  // A terrace never reached counts as Infinity, so failed climbs push the median up instead of
  // dropping out.
  const at = (runs: readonly number[][], terrace: number) => median(runs.map((times) => times[terrace] ?? Infinity));
  const flight = (runs: readonly number[][], i: number) => {
    // Here unfinished flights do drop out: times 0, 90, 210 give 90 and 120 for the first two
    // flights and nothing for the third.
    const seconds = runs.flatMap((times) => (times[i + 1] ? [times[i + 1]! - times[i]!] : []));
    return seconds.length ? median(seconds).toFixed(0) : '–';
  };
  const row = (name: string, cells: readonly string[]) =>
    name.padEnd(10) + cells.map((cell) => cell.padStart(5)).join('');
  const numbers = Array.from({ length: FLIGHTS }, (_, i) => i);
  return {
    tables: [
      'Seconds for each flight, half of the players',
      row(
        '',
        numbers.map((i) => String(i + 1)),
      ),
      ...climbs.map((runs, i) =>
        row(
          hands[i]!,
          numbers.map((one) => flight(runs, one)),
        ),
      ),
      '',
    ],
    measures: [
      { name: 'beginners: to the first new clothes', value: at(beginners!, 1), unit: 's', limit: 150 },
      { name: 'patient players: to the top', value: at(patient!, FLIGHTS) / 60, unit: 'min', limit: 30 },
      {
        name: 'climbs that end nowhere',
        value: climbs.flat().filter((times) => times.length <= FLIGHTS).length,
        unit: '',
        limit: seeds / 10,
      },
    ],
  };
}
