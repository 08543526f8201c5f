import type { Puppet } from '@tools/build/types';
import { BOSSES } from '../../figures/bosses';
import { puppet } from '../../figures/puppet';

/** Most bosses are met as enemies. Each has a page of its own: only those that fight are in memory. */
export default Object.fromEntries(
  BOSSES.map((boss, i) => {
    const name = `boss${i + 1}`;
    return [name, puppet({ enemy: boss('red'), own: boss('blue') }, name)];
  }),
) as Record<string, Puppet>;
