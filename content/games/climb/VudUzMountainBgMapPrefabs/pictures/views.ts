import { INSIDE, INSIDES, SKIES, SKY, SLOPE, SLOPES } from '@content/games/climb/mountain/views';
import type { Picture } from '@tools/build/types';

const alone = (group: Record<string, string>, size: { w: number; h: number }, prefix = ''): [string, Picture][] =>
  Object.entries(group).map(([name, svg]) => [
    prefix + name,
    { svg, w: size.w, h: size.h, scale: 1, trim: false, alone: true, quality: 82 },
  ]);

export default Object.fromEntries([...alone(SLOPES, SLOPE), ...alone(INSIDES, INSIDE), ...alone(SKIES, SKY, 'sky/')]);
