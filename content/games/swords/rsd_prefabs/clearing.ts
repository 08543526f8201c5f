import type { Area } from '@/games/swords/rules/Wood';

/** No tree stands where the child begins. */
const RADIUS = 170;
export const clearing: Area[] = [
  {
    tag: 1,
    points: Array.from({ length: 8 }, (_, i) => ({
      x: RADIUS * Math.cos((i * Math.PI) / 4),
      y: RADIUS * Math.sin((i * Math.PI) / 4),
    })),
  },
];
