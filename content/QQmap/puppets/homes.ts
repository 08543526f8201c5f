import type { Puppet } from '@tools/build/types';
import { GOOSE_SCENES } from '../../scenery/geese/index';
import { homes } from '../../scenery/homePuppet';

/** The same skins in both: "base1" to "base6". */
export default { base: homes('blue', GOOSE_SCENES), baseEnemy: homes('red', GOOSE_SCENES) } satisfies Record<
  string,
  Puppet
>;
