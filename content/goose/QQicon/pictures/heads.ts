import { GOOSE_BOSSES } from '@content/figures/geese/bosses/index';
import { gooseSoldier } from '@content/figures/geese/index';
import { bossHead, soldierHead } from '@content/figures/portrait';
import type { Picture } from '@tools/build/types';

const heads: Record<string, Picture> = {};
for (const [i, cycle] of ([1, 3] as const).entries()) {
  const page = `TimeLine${i + 1}`;
  for (let n = 1; n <= 18; n++) heads[`${page}/role${n}`] = soldierHead(gooseSoldier(n, cycle), page);
}
GOOSE_BOSSES.forEach((boss, i) => {
  heads[`boss/boss${i + 1}`] = bossHead(boss('red'));
});
export default heads;
