import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { GROUND_SIZE, ground, leaf, log, STUMP, stump, TREE, trees, whiteTree, woodDisc } from '../art/wood';

const middle = (art: string, w: number, h: number): Picture => ({ svg: put(art, w / 2, h / 2), w, h });

export default {
  ground: { svg: ground(), ...GROUND_SIZE, scale: 1.5, alone: true },
  ...Object.fromEntries(trees.map((art, i) => [`tree/${i + 1}`, middle(art, TREE.w, TREE.h + 16)])),
  'tree/white': middle(whiteTree(), TREE.w, TREE.h + 16),
  stump: middle(stump(), STUMP.w, STUMP.h),
  leaf: middle(leaf(), 30, 24),
  log: middle(log(), 44, 40),
  'log/disc': middle(woodDisc(), 76, 76),
} satisfies Record<string, Picture>;
