import { soldier } from '@content/figures/Figure';
import { puppet } from '@content/figures/puppet';
import type { Puppet } from '@tools/build/types';

/** Soldiers 1, 4, 7 …: the first of each of the first six ages. */
const AGES = 6;

/** Only walking, with the pictures that it takes: the loading screen has to be there at once. */
function walker(n: number): Puppet {
  const { clips, pictures, slots, skins, ...rest } = puppet({ own: soldier(n) }, 'view');
  const move = clips.move!;
  const used = new Set([...slots, ...(move.swap ?? [])].map(({ picture }) => picture));
  return {
    ...rest,
    slots,
    skins,
    clips: { move },
    pictures: Object.fromEntries(Object.entries(pictures).filter(([name]) => used.has(name))),
  };
}

export default Object.fromEntries(Array.from({ length: AGES }, (_, i) => [`marcher${i + 1}`, walker(3 * i + 1)]));
