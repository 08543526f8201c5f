import type { Story } from '../Campaign';
import { simulateCampaigns } from '../campaigns';
import type { Outcome, Run } from '../Simulation';
import { type BlockOrder, HABITS } from './play';

/** From here on a battle may be lost. */
const SERIOUS = 10;
const LAST = 36;
const SEEDS = 2;

const lost = (stories: readonly Story[]): number => {
  const battles = stories.flatMap((story) => story.battles).filter(({ level }) => level >= SERIOUS);
  return (100 * battles.filter(({ win }) => !win).length) / battles.length;
};

/** The block world with the limits of the main one, and habits beside a hand that weighs everything. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  const stubborn = (habit?: keyof typeof HABITS) =>
    Promise.all(
      Array.from({ length: SEEDS }, (_, i) =>
        run<Story>({ style: 'good', seed: i + 1, lines: 1, to: LAST, habit } satisfies BlockOrder),
      ),
    );
  const habits = Object.keys(HABITS) as (keyof typeof HABITS)[];
  const [{ tables, measures }, free, ...others] = await Promise.all([
    simulateCampaigns(run, 'blocks', seeds, 1),
    stubborn(),
    ...habits.map(stubborn),
  ]);
  habits.forEach((habit, i) => {
    const value = lost(others[i]!) - lost(free);
    measures.push({ name: `${habit}: more battles lost`, value, unit: '%', limit: 0, min: true });
  });
  return { tables, measures };
}
