import { type NodeDesc, node } from '@/engine';
import { clawPicture } from './prizes';

export const crab = (face: 'head' | 'head-glad' | 'head-sorry', y: number, scale = 1.9): NodeDesc =>
  node(
    'crab',
    { y, scale },
    clawPicture('claw/finger', { x: -18, y: -50, scaleX: -1, angle: -26 }),
    clawPicture('claw/finger', { x: 18, y: -50, angle: 26 }),
    clawPicture(`claw/${face}`),
  );
const toy = (name: string, x: number, y: number, angle: number, scale = 1.5): NodeDesc =>
  clawPicture(name, { x, y, angle, scale });

/** It raises its arms over everybody whom it has freed. */
export const clawWon = (): NodeDesc[] => [
  crab('head-glad', 190),
  toy('toy/9', -226, 20, 12),
  toy('toy/4', -120, -14, -8, 1.7),
  toy('toy/8', 0, -24, 4, 1.8),
  toy('toy/12', 122, -14, 8, 1.7),
  toy('toy/7', 228, 20, -12),
];
/** All that it has got is a stone. */
export const clawLost = (): NodeDesc[] => [crab('head-sorry', 190), toy('prize/stone', 0, -4, 0, 2.1)];
