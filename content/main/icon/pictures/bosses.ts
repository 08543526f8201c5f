import { BOSSES } from '@content/figures/bosses';
import { bossHead } from '@content/figures/portrait';
import type { Picture } from '@tools/build/types';

export default Object.fromEntries(BOSSES.map((boss, i) => [`boss/boss${i + 1}`, bossHead(boss('red'))])) as Record<
  string,
  Picture
>;
