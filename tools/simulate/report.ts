/*
 * Judges the stories of simulated players: `measure` turns them into rows with limits, and the two
 * generators at the end turn them into tables for reading. Stories are grouped by style, their
 * battles by time line and level, and each group is reduced to a mean, a share or an extreme.
 * Nothing is kept between calls and the stories aren't changed. The helpers don't guard against
 * empty groups: a mean is then NaN, and a largest value is -Infinity.
 */
import type { Measure } from '../bench/Measure';
import type { Played, Story } from './Campaign';
import type { Source } from './gifts';
import { STYLES } from './styles';

/** What a new player plays in one breath. */
const FIRST_LEVELS = [1, 2, 3];
/** From here on a battle may be lost. */
const SERIOUS = 10;

/** Minutes without anything new. Who never merges and buys what comes first runs into a wall now and then. */
const LONGEST = { careless: 25, average: 15, good: 15 };

const mean = (list: readonly number[]): number => list.reduce((sum, value) => sum + value, 0) / list.length;
/**
 * Percent of battles lost: 1 loss in 4 gives 25. Callers that want the share won take it from 100.
 */
const lost = (battles: readonly Played[]): number => 100 * mean(battles.map(({ win }) => (win ? 0 : 1)));

/** The longest time without anything new. */
function longestWait({ news, minutes }: Story): number {
  // Start and end count as news too, so the wait before the first and after the last is measured.
  // `news` has to be in ascending order. With news at 4 and 9 and 20 minutes of play the gaps are
  // 4, 5 and 11, which gives 11.
  const times = [0, ...news, minutes];
  return Math.max(...times.slice(1).map((at, i) => at - times[i]!));
}

/** By how much a new age makes the whole army stronger, where it does so least. */
function weakestLeap(stories: readonly Story[]): number {
  // Averages over the players first, then takes the lowest age: leaps of 1.4 and 1.8 into one age
  // make 1.6, and with 2 for another age the result is 1.6. One unlucky player doesn't decide it
  // alone. An age that several players reached is worked out several times, which doesn't change
  // the minimum.
  const ages = stories.flatMap((story) => story.ages);
  const same = ({ line, age }: Story['ages'][number]) => ages.filter((one) => one.line === line && one.age === age);
  return Math.min(...ages.map((one) => mean(same(one).map(({ leap }) => leap))));
}

/** The largest gift of who takes all of them, against what playing pays. */
function* giftShares(stories: readonly Story[]): Generator<Measure> {
  // A story knows its style only by name, so whether its player takes the gifts is looked up in
  // STYLES.
  const collectors = stories.filter(({ style }) =>
    STYLES.some(({ name, gifts }) => name === style && gifts === 'videos'),
  );
  for (const [i, when] of ['first hour', 'later'].entries())
    for (const money of ['gold', 'diamonds'] as const) {
      // `i` picks the part of `incomes`: 0 for the first hour, 1 for later. A source that paid
      // nothing may be absent and counts as 0.
      const sum = (source: Source) =>
        collectors.reduce((all, { incomes }) => all + (incomes[i]![source]?.[money] ?? 0), 0);
      // Some worlds are over within an hour.
      if (!sum('playing')) continue;
      // Sums over all collectors are compared, not shares of single players: 500 gold from the
      // wheel against 2000 from playing is 25.
      const gifts = (['sign-in', 'wheel', 'idle', 'milestones', 'missions'] as const).map(
        (source) => [source, (100 * sum(source)) / sum('playing')] as const,
      );
      // On a tie the earlier source in the list stays.
      const [source, share] = gifts.reduce((most, gift) => (gift[1] > most[1] ? gift : most));
      yield {
        name: `${when}: largest gift of ${money} (${source}), of what playing pays`,
        value: share,
        unit: '%',
        limit: 100,
      };
    }
}

/** Everything that was promised, one row each. A band has two. */
export function measure(stories: readonly Story[], outOfReach: number, clash: number): Measure[] {
  const rows: Measure[] = [];
  // Sorted by number, since a plain sort compares as text and would put 10 before 2.
  const lines = [...new Set(stories.flatMap(({ battles }) => battles.map(({ line }) => line)))].sort((a, b) => a - b);
  for (const { name } of STYLES) {
    const mine = stories.filter(({ style }) => style === name);
    const battles = mine.flatMap((story) => story.battles);
    for (const level of FIRST_LEVELS) {
      const first = battles.filter((battle) => battle.line === 1 && battle.level === level);
      const who = `${name}, level ${level}`;
      // With a lower limit of 100, a single lost battle among these misses the measure.
      rows.push({ name: `${who}: battles won`, value: 100 - lost(first), unit: '%', limit: 100, min: true });
      const slowest = Math.max(...first.map(({ time }) => time));
      rows.push({ name: `${who}: slowest, with the shop`, value: slowest, unit: 's', limit: 90 });
    }
    const levels = new Set(battles.map(({ level }) => level));
    // One mean for each level, over all time lines together; the row shows the level where the
    // first clash comes latest on average.
    const clashes = [...levels].map((level) =>
      mean(battles.filter((one) => one.level === level).map((one) => one.clash)),
    );
    rows.push({ name: `${name}: latest first clash`, value: Math.max(...clashes), unit: 's', limit: clash });
    if (name === 'average') {
      // Who runs over the enemy's base before its waves have come sees no fight.
      const met = 100 * mean(battles.filter(({ win }) => win).map(({ kills }) => kills));
      rows.push({ name: `${name}: enemies beaten in a won battle`, value: met, unit: '%', limit: 50, min: true });
    }
    // Players who never reached age 2 on the first time line are left out of this mean.
    const newAge = mean(
      mine.flatMap(({ ages }) => ages.filter(({ line, age }) => line === 1 && age === 2)).map(({ at }) => at),
    );
    rows.push({ name: `${name}: first new age`, value: newAge, unit: 'min', limit: 10 });
    rows.push({
      name: `${name}: weakest leap into a new age`,
      value: weakestLeap(mine),
      unit: 'x',
      limit: 1.5,
      min: true,
    });
    const wait = Math.max(...mine.map(longestWait));
    rows.push({ name: `${name}: longest time without anything new`, value: wait, unit: 'min', limit: LONGEST[name] });
    for (const line of lines) {
      const share = lost(battles.filter((battle) => battle.line === line && battle.level >= SERIOUS));
      // Has no limit yet: for styles other than average the share is only shown.
      const row = {
        name: `${name}, time line ${line}: battles lost from level ${SERIOUS} on`,
        value: share,
        unit: '%',
      };
      // The band: at least 4 % lost, or it is too easy, and at most 30 %.
      if (name === 'average') rows.push({ ...row, limit: 4, min: true }, { ...row, limit: 30 });
      else rows.push(row);
    }
  }
  rows.push(...giftShares(stories));
  const stuck = stories.filter((story) => story.stuck).length;
  rows.push({ name: 'players who met a level that they could not win', value: stuck, unit: '', limit: 0 });
  rows.push({ name: 'rows of the tables that nobody can reach or pay', value: outOfReach, unit: '', limit: 0 });
  return rows;
}

// ------------------------------------------------------------------------------------------------ for reading

const short = (value: number): string =>
  Intl.NumberFormat('en', { notation: 'compact', maximumSignificantDigits: 3 }).format(value);

/** For each player: share of wins, seconds of play, gold of a battle, and how many such battles pay the next age. */
export function* levelTable(stories: readonly Story[], line: number, priceOf: (age: number) => number | undefined) {
  // Only the number of names matters here: 4 columns of 6 characters make each style 24 wide, in
  // the head, in empty cells and in filled ones.
  const columns = ['won', 'time', 'gold', 'age in'];
  yield `Time line ${line}: battles won, seconds with the shop, gold of a battle, battles that pay the next age`;
  yield `level ${STYLES.map(({ name }) => `| ${name.padEnd(6 * columns.length)}`).join('')}`;
  // Puts the style on each battle, because the rows below go by level across all stories.
  const battles = stories.flatMap(({ style, battles }) =>
    battles.filter((battle) => battle.line === line).map((battle) => ({ style, ...battle })),
  );
  // Without battles on this line it is -Infinity, so the loop doesn't run and just the two head
  // lines come out.
  const last = Math.max(...battles.map(({ level }) => level));
  for (let level = 1; level <= last; level++) {
    const cells = STYLES.map(({ name }) => {
      const mine = battles.filter((battle) => battle.style === name && battle.level === level);
      if (!mine.length) return ''.padEnd(6 * columns.length);
      const gold = mean(mine.map((battle) => battle.gold));
      // Players may be in different ages at the same level, so the typical one is priced: ages 2,
      // 2 and 3 average 2.33 and count as 2.
      const price = priceOf(Math.round(mean(mine.map(({ age }) => age))));
      // A price of 1200 at 400 gold a battle shows 3.0. The dash stands where `priceOf` has no
      // price for the age.
      const values = [
        `${(100 - lost(mine)).toFixed(0)}%`,
        mean(mine.map(({ time }) => time)).toFixed(0),
        short(gold),
        price ? (price / gold).toFixed(1) : '–',
      ];
      return values.map((value) => value.padStart(6)).join('');
    });
    yield `${String(level).padStart(5)} | ${cells.join('| ')}`;
  }
}

/** Minutes of play at which each age is reached, for all players. */
export function* ageTable(stories: readonly Story[], line: number) {
  yield `Time line ${line}: minutes from its start to each age`;
  for (const { name } of STYLES) {
    const mine = stories.filter(({ style }) => style === name);
    const times = new Map<number, number[]>();
    for (const { ages, battles } of mine) {
      // `at` counts from the start of the story, so the line's first battle is taken off: an age
      // reached at 150 on a line begun at 120 shows 30.
      const start = battles.find((battle) => battle.line === line)?.at ?? 0;
      for (const { line: of, age, at } of ages)
        if (of === line) times.set(age, [...(times.get(age) ?? []), at - start]);
    }
    // Each mean covers just the players who reached that age. The ages stand in the order in which
    // they were first met.
    yield `${name.padEnd(9)} ${[...times].map(([age, list]) => `${age}: ${mean(list).toFixed(0)}`.padStart(8)).join('')}`;
  }
}
