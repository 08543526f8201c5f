/*
 * Derives measures of how battles feel from the recorded stories of three styles of play. Battles
 * below level 4 are dropped first; most figures then look at won battles alone. Average players
 * tell about crowding and tension, while good and careless ones are compared to see what choosing
 * well is worth. An entry with `min` has to reach its limit, the others must not exceed it.
 */
import type { Measure } from '../bench/Measure';
import type { Played, Story } from './Campaign';

/** Before this level nobody shall be pressed. */
const FIRST = 4;
/** A win with less than this share of the own base left is one that one tells others about. */
const NARROW = 0.4;

/**
 * An empty list gives NaN, so a style without any matching battle yields no usable figure.
 */
const mean = (list: readonly number[]): number => list.reduce((sum, value) => sum + value, 0) / list.length;
const share = (battles: readonly Played[], isMeant: (battle: Played) => boolean): number =>
  100 * mean(battles.map((battle) => (isMeant(battle) ? 1 : 0)));

/** Whether fights can be read, are tense, and reward who chooses well. */
export function* measureFights(stories: readonly Story[]): Generator<Measure> {
  const of = (name: Story['style']): Played[] =>
    stories
      .filter(({ style }) => style === name)
      .flatMap(({ battles }) => battles.filter(({ level }) => level >= FIRST));
  const wins = (name: Story['style']): Played[] => of(name).filter(({ win }) => win);
  const average = wins('average');

  const crowd = { unit: '', limit: 14 };
  yield { name: 'average: own soldiers on a busy lane', value: mean(average.map(({ own }) => own)), ...crowd };
  yield { name: 'average: enemies on a busy lane', value: mean(average.map(({ foes }) => foes)), ...crowd };

  // `base` is the share of the own base that is left, so a narrow win counts as a hit one too.
  const isHit = ({ base }: Played): boolean => base < 1;
  const least = (limit: number) => ({ unit: '%', limit, min: true });
  yield { name: 'good: wins in which the own base was hit', value: share(wins('good'), isHit), ...least(25) };
  yield { name: 'average: wins in which the own base was hit', value: share(average, isHit), ...least(50) };
  yield { name: 'average: narrow wins', value: share(average, ({ base }) => base < NARROW), ...least(5) };
  const swings = mean(average.map((battle) => battle.swings));
  yield {
    name: 'average: times that the front crosses the lane in a won battle',
    value: swings,
    unit: '',
    limit: 2,
    min: true,
  };

  // A difference in percentage points: 90 % against 70 % gives 20.
  const gain = share(of('good'), ({ win }) => win) - share(of('careless'), ({ win }) => win);
  yield { name: 'good choices: more battles won than without a thought', value: gain, ...least(10) };
  // Careless minus good, so a positive value means that good players win faster. Lost battles do
  // not enter on either side.
  const sooner = mean(wins('careless').map(({ fight }) => fight)) - mean(wins('good').map(({ fight }) => fight));
  yield { name: 'good choices: a win comes so much sooner', value: sooner, unit: 's', limit: 15, min: true };
}
