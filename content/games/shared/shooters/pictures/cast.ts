import { boxAround } from '@content/figures/bounds';
import { ell, flat, INK, put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { doorBeam, doorPicture, doorSide, newcomer } from '../door';
import { HEROES } from '../heroes';
import { teamImages } from '../images';

const fitted = (art: string): Picture => {
  const { w, h } = boxAround(art);
  return { svg: put(art, w / 2, h / 2), w, h };
};

const pictures: Record<string, Picture> = {
  ...teamImages(),
  'door/first': doorPicture(doorSide(true)),
  'door/other': doorPicture(doorSide(false)),
  'door/beam': fitted(doorBeam()),
  'door/new': fitted(newcomer()),
  'ring/dish': fitted(flat(ell(0, 0, 35), INK) + flat(ell(0, 0, 30), '#6e4a33')),
  'ring/light': { svg: flat(ell(30, 30, 30), '#ffd23e'), w: 60, h: 60, trim: false },
  'ring/heart': fitted(flat(ell(0, 0, 23.5), INK) + flat(ell(0, 0, 20.5), '#fff3d6')),
  'team/wait': { svg: flat(ell(44, 44, 44), INK, 0.72), w: 88, h: 88, trim: false },
};
for (const [id, hero] of Object.entries(HEROES)) pictures[`bullet/${id}`] = fitted(put(hero.bullet, 0, 0, 0, 0.72));
export default pictures;
