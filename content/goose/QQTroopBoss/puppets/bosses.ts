import { GOOSE_BOSSES } from '@content/figures/geese/bosses/index';
import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';

export default Object.fromEntries(
  GOOSE_BOSSES.map((boss, i) => {
    const name = `boss${i + 1}`;
    return [name, puppet({ enemy: boss('red'), own: boss('blue') }, name)];
  }),
) as Record<string, Puppet>;
