import { BOSSES } from '@content/figures/bosses';
import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';

/** Most bosses are met as enemies. Each has a page of its own: only those that fight are in memory. */
export default Object.fromEntries(
  BOSSES.map((boss, i) => {
    const name = `boss${i + 1}`;
    return [name, puppet({ enemy: boss('red'), own: boss('blue') }, name)];
  }),
) as Record<string, Puppet>;
