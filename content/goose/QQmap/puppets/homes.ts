import { GOOSE_SCENES } from '@content/scenery/geese/index';
import { homes } from '@content/scenery/homePuppet';
import type { Puppet } from '@tools/build/types';

/** The same skins in both: "base1" to "base6". */
export default { base: homes('blue', GOOSE_SCENES), baseEnemy: homes('red', GOOSE_SCENES) } satisfies Record<
  string,
  Puppet
>;
