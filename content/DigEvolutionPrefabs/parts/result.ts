import { type NodeDesc, node, part, Skeleton, Sprite, skel } from '@/engine';
import { imgs } from './mole';

const picture = (path: string, x: number, y: number, scale = 1, angle = 0): NodeDesc =>
  node(path.slice(path.indexOf('/') + 1), { x, y, scale, angle }, part(Sprite, { frame: imgs(path) }));

/** Arms up, on everything that it has dug up. */
export const moleWon = (): NodeDesc[] => [
  picture('ore/ham', -170, -20, 1.3, -12),
  picture('ore/ham', 165, -24, 1.3, 16),
  picture('ore/diamond', -240, -44, 1, -10),
  picture('ore/ruby', 244, -46, 1, 12),
  node('mole', { y: 100, scale: 2 }, picture('mole/left', 0, 0), picture('mole/right', 0, 0)),
  picture('ore/pumpkin', -84, -36, 1.3, 8),
  picture('ore/crystal', 92, -40, 1.2, -6),
  picture('ore/pumpkin', 6, -52, 1.25, -4),
];

/** An old boot, and a mole that sleeps on it. */
export const moleLost = (): NodeDesc[] => [
  node(
    'miner',
    { x: -150, y: -60, scale: 1.25 },
    part(Skeleton, { data: skel('DigEvolutionImgs', 'miner'), autoplay: 'idle' }),
  ),
  picture('ore/boot', 190, -14, 1.7, 8),
  picture('mole/rest', 92, 6, 1.5, 74),
];
