/*
 * Joins the measures of whole claw runs with those of bare grabs under three ways of aiming. Every
 * way gets the same seeds, 1 to 8, and all simulations are started together. The grab logs are
 * then pooled into shares and totals and appended to the measures of the runs, whose tables pass
 * through unchanged.
 */
import type { Measure } from '../../bench/Measure';
import { simulate as simulateRuns } from '../lanegames/report';
import type { Outcome, Run } from '../Simulation';
import type { Grabs } from './play';

const CABINETS = 8;

/** Whole runs, and how much it is worth to aim. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const grabs = async (habit: string): Promise<Grabs[]> =>
    Promise.all(Array.from({ length: CABINETS }, (_, i) => run<Grabs>({ habit, seed: i + 1 })));
  const [runs, aimed, blind, hasty] = await Promise.all([
    simulateRuns(run, seeds),
    grabs('aimed'),
    grabs('blind'),
    grabs('hasty'),
  ]);
  const sum = (logs: readonly Grabs[], what: keyof Grabs): number => logs.reduce((total, log) => total + log[what], 0);
  // Pools the grabs before dividing: 340 paid out of 8 times 50 make 85 %.
  const share = (logs: readonly Grabs[]): number => (100 * sum(logs, 'paid')) / sum(logs, 'grabs');
  // Hasty grabs stay out of the count of lost prizes; the longest losing streak is taken per
  // cabinet and never spans two.
  const both = [...aimed, ...blind];
  const measures: Measure[] = [
    // The toys themselves say who could be grabbed: whoever looks is to be right.
    { name: 'aimed grabs that pay', value: share(aimed), unit: '%', limit: 85, min: true },
    { name: 'blind grabs that pay, at least', value: share(blind), unit: '%', limit: 20, min: true },
    { name: 'blind grabs that pay, at most', value: share(blind), unit: '%', limit: 40 },
    { name: 'grabs as soon as the claw has rested that pay', value: share(hasty), unit: '%', limit: 5, min: true },
    { name: 'prizes out of reach', value: sum(both, 'lost'), unit: '', limit: 0 },
    {
      name: 'aimed grabs in a row that bring nothing',
      value: Math.max(...aimed.map(({ worst }) => worst)),
      unit: '',
      limit: 10,
    },
  ];
  return { tables: runs.tables, measures: [...runs.measures, ...measures] };
}
