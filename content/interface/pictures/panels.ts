import type { Picture } from '@tools/build/types';
import { type ButtonColour, C, QUALITY } from '../draw/colours';
import { badge, counter, dot, panel, ribbon, sign, tile, toast, well } from '../draw/controls';
import { fill, line, outlined, picture, polygon, roundRect, sliced } from '../draw/svg';
import { onPages } from '../pages';

const pictures: Record<string, Picture> = {};

// ---- panels: the parchment's shading lies in the middle part, so that it stretches with it

const PANEL = 56;
for (const bolts of [true, false]) {
  const size = 2 * PANEL + 24;
  pictures[bolts ? 'panel/frame' : 'panel/plain'] = sliced(
    size,
    size,
    [PANEL, PANEL, PANEL, PANEL],
    panel(size - 12, size - 12, { bolts, shade: [-12, 12] }),
    bolts ? {} : { page: 'boot' },
  );
}
pictures['panel/well'] = sliced(60, 60, [24, 28, 24, 24], well(56, 56));
pictures['panel/dark'] = sliced(
  60,
  60,
  [28, 28, 28, 28],
  fill(roundRect(-30, -30, 60, 60, 26), C.ink, 'opacity=".82"'),
);
pictures['panel/paper'] = sliced(64, 64, [28, 28, 28, 28], outlined(roundRect(-27, -27, 54, 54, 20), C.paper));
pictures['panel/blueprint'] = sliced(56, 56, [24, 24, 24, 24], outlined(roundRect(-24, -24, 48, 48, 18), C.board, 4));

// ---- rows and offers

const SHEETS = {
  cream: [C.paper, '#e2c48d'],
  sand: ['#d8c7a6', '#a98f66'],
  gold: ['#ffe9a0', '#e0a83c'],
  green: ['#dff5c4', '#93c65f'],
} as const;
for (const [name, [face, lip]] of Object.entries(SHEETS)) {
  pictures[`row/${name}`] = sliced(78, 78, [32, 32, 32, 32], tile(69, 69, { radius: 26, face, lip, depth: 9 }));
}

// ---- ribbons

const RIBBONS: [ButtonColour, number[]][] = [
  ['blue', [74, 112]],
  ['red', [112]],
];
for (const [colour, heights] of RIBBONS) {
  for (const height of heights) {
    const tail = height > 100 ? 58 : 44;
    const end = tail + 5 + 32;
    const w = 2 * end + 8;
    const body = w - 2 * tail - 10;
    pictures[`ribbon/${colour}-${height}`] = sliced(
      w,
      height + 34,
      [end, 0, end, 0],
      ribbon(body, height, colour, tail),
    );
  }
}
pictures['ribbon/stitch'] = picture(19, 4, line('M-4.5 0H4.5', 3, '#1f4f86', 'opacity=".55"'), { trim: false });

// ---- small plates

pictures['plate/counter'] = sliced(84, 60, [38, 0, 38, 0], counter(74, 50));
pictures['plate/counter-small'] = sliced(70, 50, [31, 0, 31, 0], counter(60, 40));
pictures['plate/ink'] = sliced(40, 30, [16, 0, 16, 0], fill(roundRect(-20, -15, 40, 30, 15), C.ink));
pictures['plate/sign'] = sliced(94, 58, [40, 0, 40, 0], sign(83, 47));
pictures['plate/toast'] = sliced(60, 66, [26, 30, 26, 30], toast(60, 66), { page: 'boot' });
for (const [name, colour] of [
  ['own', C.own],
  ['gold', C.goldDark],
] as const) {
  pictures[`plate/${name}`] = sliced(56, 44, [24, 0, 24, 0], outlined(roundRect(-24, -18, 48, 36, 18), colour, 4));
}
for (const [name, colour] of [
  ['red', C.foe],
  ['gold', C.goldDark],
] as const) {
  pictures[`badge/${name}`] = sliced(44, 40, [20, 0, 20, 0], badge(39, 35, colour));
}
pictures['badge/dot'] = picture(32, 32, dot(13));

// ---- speech bubble: the tail covers a piece of the body's lower edge

pictures['bubble/body'] = sliced(
  66,
  66,
  [30, 30, 30, 30],
  outlined(roundRect(-28, -28, 56, 56, 22), '#eed9ae') + fill(roundRect(-28, -28, 56, 50, 22), '#fffdf6'),
);
pictures['bubble/tail'] = picture(
  44,
  38,
  `${fill('M-16 -19H16V-8L2 16L-12 -8H-16Z', '#eed9ae')}${fill('M-14 -19H15V-12L2 9L-12 -13H-14Z', '#fffdf6')}${line('M-17 -8.5H-13L-2 15L15 -8.5H18', 5)}`,
);

// ---- frames that lie over or under a picture

const ring = (size: number, r: number, width: number, colour: string, dark: string) =>
  line(
    roundRect(-size / 2 + width / 2, -size / 2 + width / 2, size - width, size - width, r - width / 2),
    width,
    dark,
  ) +
  line(
    roundRect(-size / 2 + width / 2, -size / 2 + width / 2 - 1, size - width, size - width - 1, r - width / 2),
    width - 1,
    colour,
  ) +
  line(roundRect(-size / 2 - 2, -size / 2 - 2, size + 4, size + 4, r + 2), 5) +
  line(roundRect(-size / 2 + width, -size / 2 + width, size - 2 * width, size - 2 * width, r - width), 3, dark);
for (const quality of ['common', 'rare', 'epic'] as const) {
  const { frame, dark, picture: back } = QUALITY[quality];
  const square = outlined(roundRect(-32, -32, 64, 64, 22), dark, 4.5) + fill(roundRect(-32, -32, 64, 61, 22), frame);
  pictures[`frame/${quality}`] = sliced(74, 74, [34, 34, 34, 34], square + fill(roundRect(-24, -24, 48, 48, 15), back));
}
for (const [name, colour, dark] of [
  ['own', C.own, C.ownDark],
  ['gold', C.gold, C.goldDark],
] as const) {
  pictures[`frame/ring-${name}`] = sliced(74, 74, [34, 34, 34, 34], ring(64, 22, 9, colour, dark));
}
pictures['frame/chosen'] = sliced(84, 84, [36, 36, 36, 36], line(roundRect(-36, -36, 72, 72, 26), 10, '#ffe14a'));

pictures['panel/arrow'] = picture(
  112,
  102,
  outlined(polygon('-46 -19, 6 -19, 6 -44, 52 0, 6 44, 6 19, -46 19', 8), C.greenDark, 3) +
    fill(polygon('-46 -19, 6 -19, 6 -44, 50 -2, 6 38, 6 13, -46 13', 8), C.green),
);

export default onPages(pictures);
