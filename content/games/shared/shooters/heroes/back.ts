import type { Draw } from '@content/figures/look';
import { blob, box, dark, ell, flat, INK, line, mix, put, solid } from '@content/figures/paint';

// Heroes aim up the field, so one sees their backs, an ear, a cheek and the family nose. Ground line y = 0, y down.

const BLUSH = '#ff7f6e';

/** The head from behind: the face looks away to the upper right. Neck at 0,0. */
export const headFromBehind = (skin: string, brow: string) =>
  solid(blob('-33,-32 -27,-57 2,-66 30,-57 37,-34 32,-10 6,0 -23,-8'), skin, { s: 6 }) +
  flat(ell(23, -17, 6.5, 4.6), BLUSH, 0.55) +
  flat(ell(27, -32, 3.9, 6.2), INK) +
  flat(ell(26, -34.8, 1.7), '#fff') +
  line('M21 -45L34 -42', brow, 4.6) +
  line('M27 -10Q32 -9 34 -13', INK, 3.2) +
  solid(ell(38, -25, 6.4, 5.6), mix(skin, '#ff6a4a', 0.3), { w: 0, s: 2, hl: [36, -27.5, 2, 1.3, -20] });

export const earFromBehind = (skin: string, x = 6, y = -26) =>
  solid(ell(x, y, 7.5, 9), skin, {
    s: 2,
    w: 4,
    inner: line(`M${x - 2} ${y - 4}Q${x + 4} ${y} ${x - 1} ${y + 4}`, dark(skin, 0.4), 2.5),
  });

export const TRUNK = '-20,5 -23,-16 -17,-38 0,-44 17,-38 23,-16 20,5';

/** Heels and soles. */
export const bootsFromBehind = (trousers: string, shoes: string) =>
  [-12, 12]
    .map((x) =>
      put(
        solid(box(-8.5, -6, 17, 24, 7), trousers, { s: 4 }) +
          solid(blob('-10,12* 10,12* 11,24 12,32* -12,32* -11,24'), shoes, {
            s: 4,
            inner: line('M-14 25H14', dark(shoes, 0.4), 3),
          }),
        x,
        -33,
      ),
    )
    .join('');

/** A raised arm: the shoulder is at 0,0, the hand 34 further along. */
export const arm = (sleeve: string, hand: string, cuff?: string) =>
  solid(blob('-8,-2 0,-8 8,-2 7.5,22 6.5,30 -6.5,30 -7.5,22'), sleeve, {
    s: 4,
    inner: cuff ? flat(box(-12, 17, 24, 12, 0), cuff) + line('M-12 17H12', INK, 2.5) : '',
  }) + solid(ell(0, 33, 9.5, 9), hand, { s: 3 });

/** Under a costume: its colour and a neckerchief. */
export const plainTop: Draw = (c) =>
  solid(blob(TRUNK), c.cloth) + solid(blob('-15,-42* 0,-28* 15,-42* 6,-48 -8,-48'), c.t, { s: 2, w: 4 });
