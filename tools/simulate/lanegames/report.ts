/*
 * Plays seeded runs of a lane game for each habit and turns the results into one table and a list
 * of measures. Each habit gets the same seeds, counted from 1. All orders go out through `run` at
 * once, and only when the last is back are the results grouped by habit, averaged and set against
 * limits.
 */
import type { Measure } from '../../bench/Measure';
import type { Outcome, Run } from '../Simulation';
import type { Order, Played } from './LaneRun';
import { HABITS } from './players';

const MINUTE = 60;
/** Without anything to tap. */
const PATIENCE = 10;
/**
 * An empty list gives NaN (0 / 0), so the figures need at least one seed.
 */
const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Whole runs of a small game on the lane, for each kind of player. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const orders: Order[] = HABITS.flatMap(({ name: habit }) =>
    Array.from({ length: seeds }, (_, i) => ({ habit, seed: i + 1 })),
  );
  // One failed run rejects the whole call, so no average is made from part of the runs.
  const all = await Promise.all(orders.map((order) => run<Played>(order)));
  const of = (habit: string): Played[] => all.filter((one) => one.habit === habit);
  // A run without an end has `win` null and counts as not won: 3 wins, 1 loss and 1 null make 60.
  const won = (habit: string): number => 100 * mean(of(habit).map(({ win }) => (win ? 1 : 0)));
  const row = (habit: string): string => {
    const runs = of(habit);
    const numbers = [
      won(habit).toFixed(0),
      ...[(mean(runs.map(({ seconds }) => seconds)) / MINUTE).toFixed(1)],
      ...[mean(runs.map(({ throws }) => throws)).toFixed(0), mean(runs.map(({ triples }) => triples)).toFixed(1)],
      ...[mean(runs.map(({ gifts }) => gifts)).toFixed(1)],
      runs
        .map(({ ages }) => ages)
        .reduce(([a, b], [own, enemy]) => [a + own / runs.length, b + enemy / runs.length], [0, 0])
        .map((age) => age.toFixed(1))
        .join('/'),
    ];
    // The head line uses the same widths, 12 and 9; change them together or the columns shift.
    return habit.padEnd(12) + numbers.map((number) => number.padStart(9)).join('');
  };
  const heads = ['won %', 'minutes', 'throws', 'triples', 'gifts', 'ages'].map((head) => head.padStart(9)).join('');
  const measures: Measure[] = [
    { name: 'beginners: runs won, at least', value: won('beginner'), unit: '%', limit: 40, min: true },
    { name: 'beginners: runs won, at most', value: won('beginner'), unit: '%', limit: 70 },
    { name: 'good players: runs won', value: won('good'), unit: '%', limit: 80, min: true },
    { name: 'longest run', value: Math.max(...all.map(({ seconds }) => seconds)) / MINUTE, unit: 'minutes', limit: 8 },
    {
      name: 'longest time without a move',
      value: Math.max(...all.map(({ idle }) => idle)),
      unit: 's',
      limit: PATIENCE,
    },
    { name: 'runs without an end', value: all.filter(({ win }) => win === null).length, unit: '', limit: 0 },
  ];
  // The empty string becomes a blank line between table and measures when main.ts joins them.
  return { tables: [' '.repeat(12) + heads, ...HABITS.map(({ name }) => row(name)), ''], measures };
}
