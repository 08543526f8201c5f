import { ell, flat, put, solid, star } from '@content/figures/paint';
import { face, MOODS, SIZE } from '@content/games/climb/mountain/climber';
import type { Picture } from '@tools/build/types';

const onHead = (art: string): Picture => ({ svg: put(art, 40, 50, 0, SIZE), w: 80, h: 80 });

/** Her face in eight directions, counter-clockwise from the right: she looks where her hammer is. */
const heads = Array.from({ length: 8 }, (_, i): [string, Picture] => {
  const turn = (i * Math.PI) / 4;
  return [`head${i + 1}`, onHead(face(Math.cos(turn), Math.sin(turn)))];
});
const moods = Object.entries(MOODS).map(([mood, art]): [string, Picture] => [mood, onHead(art)]);

export default {
  ...Object.fromEntries([...heads, ...moods]),
  star: { svg: put(solid(star(5, 17, 8), '#ffd23e', { s: 2, w: 4 }), 22, 22), w: 44, h: 44 },
  dust: { svg: put(flat(ell(0, 0, 11), '#fff', 0.9), 12, 12), w: 24, h: 24 },
} satisfies Record<string, Picture>;
