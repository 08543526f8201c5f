import { passersBy } from '@content/scenery/passersBy';
import type { Puppet } from '@tools/build/types';

/** Clip "default", looped, around the landscape's middle. */
export default Object.fromEntries(passersBy.map((puppet, i): [string, Puppet] => [`animap/BG${i + 1}`, puppet]));
