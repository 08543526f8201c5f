/*
 * Judges the card world from many simulated runs. Each habit is played with several seeds, and the
 * stories are pooled and then picked out again by habit. Ordinary players are measured on early
 * wins, pace and waiting; the stubborn ones only on how much more they lose than good players.
 * Rows of the tables out of reach are counted as well, and a table of all levels goes with the
 * measures.
 */
import { cardSet } from '@content/card/cardevolutioncfg/set';
import type { Tables } from '@/player';
import type { Measure } from '../../bench/Measure';
import { beyondReach } from '../../economy/sideTables';
import type { Outcome, Run } from '../Simulation';
import type { Battle, HABITS, Order, Story } from './play';

/** How people play, and what nobody should get far with. */
const PEOPLE = ['careless', 'average', 'good'] as const;
const STUBBORN = ['only fighters', 'only shooters', 'only heavy ones', 'all in turn'] as const;
const FIRST_LEVELS = 3;
/** From here on a battle may be lost. */
const SERIOUS = 10;

/**
 * An empty list gives NaN, so a share of battles means something only if somebody got to those
 * levels.
 */
const mean = (list: readonly number[]): number => list.reduce((sum, value) => sum + value, 0) / list.length;
const lost = (battles: readonly Battle[]): number => 100 * mean(battles.map(({ win }) => (win ? 0 : 1)));

/** The card world, through its first time line. */
export async function simulate(run: Run, seeds: number): Promise<Outcome> {
  // Seeds count from 1 for every habit, so different habits meet the same seeds.
  const play = (habit: keyof typeof HABITS, count: number) =>
    Promise.all(Array.from({ length: count }, (_, i) => run<Story>({ habit, seed: i + 1 } satisfies Order)));
  const stories = (
    await Promise.all([...PEOPLE.map((habit) => play(habit, seeds)), ...STUBBORN.map((habit) => play(habit, 2))])
  ).flat();
  const of = (habit: string) => stories.filter((story) => story.habit === habit);
  const battles = (habit: string) => of(habit).flatMap((story) => story.battles);

  const measures: Measure[] = [];
  for (const name of PEOPLE) {
    const first = battles(name).filter(({ level }) => level <= FIRST_LEVELS);
    const serious = lost(battles(name).filter(({ level }) => level >= SERIOUS));
    // Who never reaches a new age counts with the whole length of his run, which keeps him from
    // vanishing out of the mean.
    const age = mean(of(name).map(({ ages, minutes }) => ages[0]?.at ?? minutes));
    // Gaps between news, with the start and the end of the run as borders: news at 2 and 5 in a
    // run of 9 minutes gives 2, 3 and 4.
    const waits = of(name).flatMap(({ news, minutes }) => [...news, minutes].map((at, i) => at - (news[i - 1] ?? 0)));
    const add = (what: string, value: number, unit: string, limit?: number, min?: boolean) =>
      measures.push({ name: `${name}: ${what}`, value, unit, limit, min });
    add('first three levels won', 100 - lost(first), '%', 100, true);
    add('slowest of the first three levels', Math.max(...first.map(({ time }) => time)), 's', 90);
    add('first new age', age, 'min', 10);
    add(
      'weakest leap into a new age',
      Math.min(...of(name).flatMap(({ ages }) => ages.map(({ leap }) => leap))),
      'x',
      1.5,
      true,
    );
    add('longest time without anything new', Math.max(...waits), 'min', 15);
    add('longest time without a soldier to buy', Math.max(...battles(name).map(({ idle }) => idle)), 's', 8);
    // Average players get the same value measured twice, as a range: at least 10% lost, at most
    // 30%. For the others it is shown without a limit.
    if (name === 'average') add(`battles lost from level ${SERIOUS} on`, serious, '%', 10, true);
    add(`battles lost from level ${SERIOUS} on`, serious, '%', name === 'average' ? 30 : undefined);
  }
  const serious = (habit: string) => lost(battles(habit).filter(({ level }) => level >= SERIOUS));
  // A difference of percentages: 40% lost against 15% for good players gives 25, and 0 is the
  // least that will do.
  for (const habit of STUBBORN)
    measures.push({
      name: `${habit}: battles lost from level ${SERIOUS} on, beside good players`,
      value: serious(habit) - serious('good'),
      unit: '%',
      limit: 0,
      min: true,
    });
  // Counts runs, not habits, and leaves out the stubborn ones, who may get stuck.
  const stuck = stories.filter((story) => story.stuck && (PEOPLE as readonly string[]).includes(story.habit)).length;
  measures.push({ name: 'players who met a level that they could not win', value: stuck, unit: '', limit: 0 });
  const beyond = [...beyondReach(cardSet() as unknown as Partial<Tables>)];
  measures.push({ name: 'rows of the tables that nobody can reach or pay', value: beyond.length, unit: '', limit: 0 });
  return { tables: [...levelTable(stories), ...beyond], measures };
}

/** Of each habit: share of wins, seconds, and lowest share of hit points of the own base. */
function* levelTable(stories: readonly Story[]) {
  const habits = [...PEOPLE, ...STUBBORN];
  yield `Battles won, seconds${''.padEnd(4)}${habits.map((name) => name.padStart(16)).join('')}`;
  // The player who got furthest sets the number of rows; habits that ended earlier get blank cells
  // of the same width, so the columns stay aligned.
  const last = Math.max(...stories.flatMap(({ battles }) => battles.map(({ level }) => level)));
  for (let level = 1; level <= last; level++) {
    const cells = habits.map((habit) => {
      const mine = stories
        .filter((story) => story.habit === habit)
        .flatMap(({ battles }) => battles.filter((one) => one.level === level));
      if (!mine.length) return ''.padStart(16);
      const age = mean(mine.map((one) => one.age)).toFixed(1);
      return `${(100 - lost(mine)).toFixed(0)}% ${mean(mine.map(({ time }) => time)).toFixed(0)}s a${age}`.padStart(16);
    });
    yield `${String(level).padStart(24)}${cells.join('')}`;
  }
  yield '';
}
