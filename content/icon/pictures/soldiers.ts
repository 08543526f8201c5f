import type { Picture } from '@tools/build/types';
import { soldier } from '../../figures/Figure';
import { CYCLES } from '../../figures/look';
import { soldierHead } from '../../figures/portrait';

const heads: Record<string, Picture> = {};
for (const cycle of CYCLES) {
  const page = `TimeLine${cycle}`;
  for (let n = 1; n <= (cycle === 1 ? 36 : 18); n++) heads[`${page}/role${n}`] = soldierHead(soldier(n, cycle), page);
}
export default heads;
