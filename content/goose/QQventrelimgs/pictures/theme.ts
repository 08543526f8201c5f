import { C } from '@content/interface/draw/colours';
import { panel, ribbon, sign } from '@content/interface/draw/controls';
import { MATERIALS } from '@content/interface/draw/gears';
import { beltBand, CASE } from '@content/interface/draw/machine';
import { fill, group, line, outlined, picture, roundRect, sliced } from '@content/interface/draw/svg';
import { dressedPath } from '@content/interface/themes/Theme';
import type { Picture } from '@tools/build/types';
import { basketCase, daisy } from '../draw/basket';
import {
  biscuit,
  biscuitThickness,
  collarBell,
  glazeDish,
  loaf,
  peckingGoose,
  plate,
  setPlate,
  strengthFace,
} from '../draw/biscuits';
import { dyed, P } from '../draw/dyes';

// Pictures of the interface kit in the colours of this world, under the kit's own names and in its sizes.

const pictures: Record<string, Picture> = {
  'machine/case': picture(CASE.width, CASE.height, basketCase(), { scale: 1.5 }),
  'machine/belt': picture(511, 36, beltBand().replaceAll('#5d6b7a', '#5f7f74'), { scale: 1.5, trim: false }),
  'machine/chevron': picture(44, 24, line('M5.5 -7L-5.5 0L5.5 7', 5.5, '#a3c4b6'), { trim: false }),
  'board/cell': picture(76, 78, setPlate(false)),
  'board/cell-free': picture(76, 78, setPlate(true)),
  'gear/pointer-wheel': picture(100, 100, plate()),
  'gear/pointer-arrow': picture(130, 74, peckingGoose()),
  'gear/pointer-hub': picture(36, 36, group(-14, 0, collarBell(), 0.86)),
  'gear/strength-on': picture(76, 76, strengthFace(true)),
  'gear/strength-off': picture(76, 76, strengthFace(false)),
  'icon/meat': picture(69, 69, group(0, 0, loaf(), 0.64)),
  'icon/meat-large': picture(104, 104, group(0, 0, loaf(), 0.96)),
};
for (const make of MATERIALS) {
  pictures[`gear/${make}`] = picture(128, 128, biscuit(make));
  pictures[`gear/${make}-thickness`] = picture(128, 128, biscuitThickness(make));
}
for (const make of ['wood', 'iron', 'gold'] as const) pictures[`gear/${make}-dish`] = picture(76, 76, glazeDish(make));
for (const made of Object.values(pictures)) made.page = 'battle';

// ---- panels: a frame of straw, tied at the corners; strands run along the edges, so that they stretch

const CORNER = 56;
const SIZE = 2 * CORNER + 24;
const strands = (w: number, h: number, r: number) => {
  const ring = (inset: number) =>
    roundRect(-w / 2 + inset, -h / 2 + inset, w - 2 * inset, h - 2 * inset - 10, r - inset);
  return line(ring(9.5), 2.6, P.strawDark, 'opacity=".7"');
};
const ties = (w: number, h: number) =>
  [-1, 1]
    .flatMap((kx) => [-1, 1].map((ky) => [kx, ky] as const))
    .map(([kx, ky]) => {
      const x = kx * (w / 2 - 42);
      const y = ky < 0 ? -h / 2 + 7.5 : h / 2 - 17.5;
      return fill(roundRect(x - 5, y - 8.5, 10, 17, 3), P.leaf, `stroke="${C.ink}" stroke-width="3.5"`);
    })
    .join('');
for (const bolts of [true, false]) {
  const side = SIZE - 12;
  const flowers = bolts ? [-1, 1].map((k) => daisy(k * (side / 2 - 21), -side / 2 + 23, 9)).join('') : '';
  pictures[bolts ? 'panel/frame' : 'panel/plain'] = sliced(
    SIZE,
    SIZE,
    [CORNER, CORNER, CORNER, CORNER],
    dyed(panel(side, side, { bolts: false, shade: [-12, 12] })) + strands(side, side, 34) + ties(side, side) + flowers,
  );
}
pictures['panel/foot'] = sliced(
  24,
  40,
  [8, 18, 8, 8],
  fill('M-12 -20H12V20H-12Z', P.straw) +
    fill('M-12 -20H12V-14H-12Z', P.strawDeep) +
    line('M-16 -11.5H16', 5, P.strawLight) +
    line('M-16 -5H16', 2.6, P.strawDark, 'opacity=".7"'),
);
pictures['panel/blueprint'] = sliced(56, 56, [24, 24, 24, 24], outlined(roundRect(-24, -24, 48, 48, 18), P.cloth, 4));
pictures['plate/sign'] = sliced(94, 58, [40, 0, 40, 0], dyed(sign(83, 47)));
for (const height of [74, 112]) {
  const tail = height > 100 ? 58 : 44;
  const end = tail + 5 + 32;
  const w = 2 * end + 8;
  pictures[`ribbon/blue-${height}`] = sliced(
    w,
    height + 34,
    [end, 0, end, 0],
    dyed(ribbon(w - 2 * tail - 10, height, 'blue', tail)),
  );
}
pictures['ribbon/stitch'] = picture(19, 4, line('M-4.5 0H4.5', 3, '#14573c', 'opacity=".55"'), { trim: false });

// The sign of the age.
pictures['plate/own'] = sliced(56, 44, [24, 0, 24, 0], outlined(roundRect(-24, -18, 48, 36, 18), P.leaf, 4));

// ---- tabs

pictures['tabs/bar'] = sliced(
  40,
  60,
  [8, 20, 8, 8],
  fill('M-20 -30H20V30H-20Z', P.straw) +
    fill('M-20 -30H20V-24H-20Z', C.ink) +
    fill('M-20 -24H20V-18H-20Z', P.strawLight),
);
pictures['tabs/cell'] = sliced(
  64,
  64,
  [22, 28, 22, 4],
  dyed(fill(roundRect(-32, -32, 64, 90, 18), '#a96c36') + fill(roundRect(-32, -27, 64, 90, 18), '#b67a42')),
);

export default Object.fromEntries(Object.entries(pictures).map(([path, made]) => [dressedPath(path), made]));
