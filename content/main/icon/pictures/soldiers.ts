import { soldier } from '@content/figures/Figure';
import { CYCLES } from '@content/figures/look';
import { soldierHead } from '@content/figures/portrait';
import type { Picture } from '@tools/build/types';

/** Those of three ages stand together: a battle shows one or two. */
const TOGETHER = 9;

const heads: Record<string, Picture> = {};
for (const cycle of CYCLES) {
  for (let n = 1; n <= (cycle === 1 ? 36 : 18); n++) {
    const page = `TimeLine${cycle}-${Math.ceil(n / TOGETHER)}`;
    heads[`TimeLine${cycle}/role${n}`] = soldierHead(soldier(n, cycle), page);
  }
}
export default heads;
