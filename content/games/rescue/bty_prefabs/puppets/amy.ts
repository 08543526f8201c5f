import { amy } from '@content/figures/amy';
import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';

export default { amy: puppet({ own: amy }, 'amy') } satisfies Record<string, Puppet>;
