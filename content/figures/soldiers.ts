import type { Puppet } from '@tools/build/types';
import { soldier } from './Figure';
import type { Cycle } from './look';
import { puppet } from './puppet';

/** The puppets of soldiers `from` to `to` for some art cycles; a cycle has its own pages, only one is in memory. */
export function soldierPuppets(from: number, to: number, cycles: readonly Cycle[]): Record<string, Puppet> {
  const all: Record<string, Puppet> = {};
  for (const cycle of cycles) {
    const page = `TimeLine${cycle}`;
    for (let n = from; n <= to; n++) {
      all[`${page}/role${n}/role${n}`] = puppet({ own: soldier(n, cycle), enemy: soldier(n, cycle, 'red') }, page);
    }
  }
  return all;
}
