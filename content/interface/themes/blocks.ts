import { DYED, type Dyes } from './Theme';

/** Lacquered toy wood: violet frames, lilac paper, everything as if it had just come out of its box. */
export const BLOCKS: Dyes = {
  bundle: 'blocksquareprefabs',
  pictures: DYED,
  frame: ['#36297f', '#5b44b4', '#8a6fe8', '#b9a6ff'],
  sheet: ['#a897dd', '#cabdf5', '#e9e1ff', '#fbf9ff'],
  plate: ['#33276f', '#4b3c94'],
  ribbon: ['#a8296b', '#d63f86', '#ff6fae', '#ffb3d4'],
  air: ['#8f7bea', '#c9bbff', '#f3ecff'],
};
