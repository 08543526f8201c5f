import type { Puppet } from '@tools/build/types';
import { passersBy } from '../../scenery/passersBy';

/** Clip "default", looped, around the landscape's middle. */
export default Object.fromEntries(passersBy.map((puppet, i): [string, Puppet] => [`animap/BG${i + 1}`, puppet]));
