import { C } from '@content/interface/draw/colours';
import { bolt } from '@content/interface/draw/controls';
import { circle, clip, fill, line, outlined, picture, roundRect, shape } from '@content/interface/draw/svg';

const TILE = 250;
const pebbles = [
  [30, 40, 13, 9],
  [120, 26, 7, 5],
  [196, 70, 16, 10],
  [70, 118, 8, 6],
  [150, 140, 12, 8],
  [226, 176, 7, 5],
  [28, 196, 15, 10],
  [104, 214, 8, 6],
  [176, 226, 10, 6],
] as const;

const wave = (length: number) => `q${length / 4} -14 ${length / 2} 0t${length / 2} 0`;

const room = () => {
  const hole = 'M-238 92V-30C-238 -84 -170 -104 0 -104C170 -104 238 -84 238 -30V92Z';
  const post = (x: number) => shape(roundRect(x - 15, -66, 30, 162, 6), C.wood, { ink: 5, dark: C.woodDark });
  return (
    outlined(hole, '#5a3a2b', 6) +
    clip(
      hole,
      fill('M-240 92V-20C-200 -60 -120 -70 0 -70C120 -70 200 -60 240 -20V92Z', '#6d4936') +
        fill(circle(150, -30, 76), '#ffd76b', 'opacity=".16"') +
        fill(circle(150, -30, 46), '#ffd76b', 'opacity=".2"'),
    ) +
    post(-206) +
    post(206) +
    shape(roundRect(-244, -92, 488, 30, 8), C.woodLight, { ink: 5, dark: C.woodDark }) +
    bolt(-206, -77) +
    bolt(206, -77) +
    line('M150 -62V-46', 5) +
    shape(roundRect(136, -46, 28, 32, 9), '#ffe27a', { ink: 5, dark: C.gold }) +
    fill('M132 -50H168V-42H132Z', C.ink) +
    // planks with a hole for the rope
    shape(roundRect(-252, 84, 222, 22, 7), C.wood, { ink: 5, dark: C.woodDark }) +
    shape(roundRect(30, 84, 222, 22, 7), C.wood, { ink: 5, dark: C.woodDark }) +
    line('M-180 88V102M-104 88V102M104 88V102M180 88V102', 3.5)
  );
};

export default {
  /** White, to be tinted: one earth for every depth. */
  'soil/tile': picture(
    TILE,
    TILE,
    fill(`M-125 -125H125V125H-125Z`, '#ffffff') +
      pebbles.map(([x, y, a, b]) => fill(circle(x - 125, y - 125, a, b), '#3a2618', 'opacity=".1"')).join(''),
    { trim: false, page: 'soil' },
  ),
  'soil/edge': picture(TILE, 44, fill(`M-125 22V-4${wave(125)}${wave(125)}V22Z`, '#ffffff'), {
    trim: false,
    page: 'soil',
  }),
  'soil/grass': picture(
    TILE,
    60,
    fill(`M-125 30V2${wave(125)}${wave(125)}V30Z`, '#6f9a3a') +
      fill(
        `M-125 -30H125V6q-15 16 -31 2q-16 14 -31 0q-16 18 -32 2q-15 12 -31 -2q-16 18 -31 0q-16 14 -31 2q-16 16 -32 0q-15 12 -31 -4Z`,
        C.grass,
      ),
    { trim: false, page: 'soil' },
  ),
  'mine/room': picture(530, 226, room(), { page: 'mine', trim: false }),
  /** As large as a troop button; its fill is the time that is left. */
  'troop/lock': picture(196, 168, fill(roundRect(-98, -84, 196, 168, 26), C.ink), { page: 'mine', trim: false }),
};
