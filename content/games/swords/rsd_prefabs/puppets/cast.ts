import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';
import { child } from '../art/child';
import { dragonHead } from '../art/dragon';
import { bedtime, burst, levelUp } from '../art/moments';

const kid = puppet({ blue: child() }, '');

export default {
  // The fighters' other clips are not for children.
  child: { ...kid, clips: { idle: kid.clips.idle!, move: kid.clips.move! } },
  head: dragonHead(),
  burst: burst(),
  levelUp: levelUp(),
  bedtime: bedtime(),
} satisfies Record<string, Puppet>;
