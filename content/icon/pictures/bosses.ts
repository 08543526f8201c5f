import type { Picture } from '@tools/build/types';
import { BOSSES } from '../../figures/bosses';
import { bossHead } from '../../figures/portrait';

export default Object.fromEntries(BOSSES.map((boss, i) => [`boss/boss${i + 1}`, bossHead(boss('red'))])) as Record<
  string,
  Picture
>;
