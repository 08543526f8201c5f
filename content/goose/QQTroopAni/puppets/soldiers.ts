import { gooseSoldier } from '@content/figures/geese/index';
import type { Cycle } from '@content/figures/look';
import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';

/** White geese, then black-necked ones; the recipes have grey and sandy geese too. */
const CYCLES: readonly Cycle[] = [1, 3];

const puppets: Record<string, Puppet> = {};
CYCLES.forEach((cycle, i) => {
  const page = `TimeLine${i + 1}`;
  for (let n = 1; n <= 18; n++) {
    const skins = { own: gooseSoldier(n, cycle), enemy: gooseSoldier(n, cycle, 'red') };
    puppets[`${page}/role${n}/role${n}`] = puppet(skins, page);
  }
});
export default puppets;
