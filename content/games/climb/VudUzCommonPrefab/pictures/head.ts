import { put } from '@content/figures/paint';
import { face, SIZE } from '@content/games/climb/mountain/climber';
import type { Picture } from '@tools/build/types';

/** Her face in eight directions, counter-clockwise from the right: she looks where her hammer is. */
export default Object.fromEntries(
  Array.from({ length: 8 }, (_, i): [string, Picture] => {
    const turn = (i * Math.PI) / 4;
    return [`head${i + 1}`, { svg: put(face(Math.cos(turn), Math.sin(turn)), 40, 50, 0, SIZE), w: 80, h: 80 }];
  }),
);
