import { homes } from '@content/scenery/homePuppet';
import type { Puppet } from '@tools/build/types';

/** The same skins in both: "base1" to "base12". */
export default { base: homes('blue'), baseEnemy: homes('red') } satisfies Record<string, Puppet>;
