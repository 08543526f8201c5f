import type { Clip } from '@tools/build/types';
import { RIBBON, SECONDS } from '../puppets/banner';

const STEPS = 60;
const keys = (read: (t: number) => number): [number, number][] =>
  Array.from({ length: STEPS + 1 }, (_, i) => [(i / STEPS) * SECONDS, read(i / STEPS)]);

export default {
  /** They lie on the banner's ribbon, and come and go with it. */
  words: {
    duration: SECONDS,
    tracks: { '': { scale: keys((t) => RIBBON(t).sx ?? 1), opacity: keys((t) => 255 * (RIBBON(t).alpha ?? 1)) } },
  },
} satisfies Record<string, Clip>;
