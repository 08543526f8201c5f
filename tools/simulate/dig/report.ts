/*
 * Plays the same seeds with every habit and condenses the games into one table row per habit and a
 * few measures. Results are grouped by the habit that each game carries back from its order. The
 * table shows averages beside the median number of rounds, while the limits on rounds use the
 * median, which a few odd games hardly move.
 */
import { ROUNDS } from '@/games/dig/DigEvoluGameData';
import type { Measure } from '../../bench/Measure';
import type { Order, Played } from '../lanegames/LaneRun';
import { HABITS } from '../lanegames/players';
import type { Outcome, Run } from '../Simulation';

const MINUTE = 60;
/** Seconds without anything to tap: whoever has lost is not to wait for the end. */
const PATIENCE = 40;
const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;
/**
 * For an even count this takes the upper of the two middle values: of 2, 3, 5, 9 it is 5. The copy
 * keeps the caller's order.
 */
const half = (values: readonly number[]): number => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
/**
 * The level of an unwon game was still being played: ending at level 5 means 4 rounds done, also
 * when time ran out.
 */
const roundsOf = ({ win, level }: Played): number => (win ? ROUNDS : level - 1);

/** Whole games of digging, for each kind of player: how many of the twelve rounds he gets through. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const orders: Order[] = HABITS.flatMap(({ name: habit }) =>
    Array.from({ length: seeds }, (_, i) => ({ habit, seed: i + 1 })),
  );
  const all = await Promise.all(orders.map((order) => run<Played>(order)));
  const of = (habit: string): Played[] => all.filter((one) => one.habit === habit);
  const rounds = (habit: string): number => half(of(habit).map(roundsOf));
  const heads = ['rounds', 'half', 'won %', 'minutes', 'digs', 'gifts', 'age'];
  const row = (habit: string): string => {
    const runs = of(habit);
    // Must keep the order of `heads`, as only the position ties a number to its heading.
    const numbers = [
      ...[mean(runs.map(roundsOf)).toFixed(1), String(rounds(habit))],
      ...[(100 * mean(runs.map(({ win }) => (win ? 1 : 0)))).toFixed(0)],
      ...[(mean(runs.map(({ seconds }) => seconds)) / MINUTE).toFixed(1)],
      ...[mean(runs.map(({ throws }) => throws)).toFixed(0), mean(runs.map(({ gifts }) => gifts)).toFixed(1)],
      mean(runs.map(({ ages: [own] }) => own)).toFixed(1),
    ];
    return habit.padEnd(12) + numbers.map((number) => number.padStart(9)).join('');
  };
  // The worst wait of any single game, whatever the habit.
  const idle = Math.max(...all.map((one) => one.idle));
  // Null remains when a run reaches its time limit before either side has won.
  const endless = all.filter(({ win }) => win === null).length;
  const measures: Measure[] = [
    { name: 'beginners: rounds, at least', value: rounds('beginner'), unit: '', limit: 3, min: true },
    { name: 'beginners: rounds, at most', value: rounds('beginner'), unit: '', limit: 6 },
    { name: 'good players: rounds', value: rounds('good'), unit: '', limit: 11, min: true },
    { name: 'longest time without a move', value: idle, unit: 's', limit: PATIENCE },
    { name: 'games without an end', value: endless, unit: '', limit: 0 },
  ];
  return {
    tables: [
      ' '.repeat(12) + heads.map((head) => head.padStart(9)).join(''),
      ...HABITS.map(({ name }) => row(name)),
      '',
    ],
    measures,
  };
}
