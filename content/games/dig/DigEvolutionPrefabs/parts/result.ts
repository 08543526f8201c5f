import { type NodeDesc, node, part, Sprite } from '@/engine';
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

/** Nothing but old boots. It sleeps on it. */
export const moleLost = (): NodeDesc[] => [
  picture('ore/burr', -206, -34, 1.3, -10),
  picture('ore/boot', 196, -30, 1.5, 10),
  picture('mole/rest', 10, 50, 1.9, 78),
  picture('ore/boot', -96, -46, 1.6, -96),
  picture('ore/boot', 66, -44, 1.5, 14),
];
