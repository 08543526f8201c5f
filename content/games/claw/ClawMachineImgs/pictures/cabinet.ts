import { C } from '@content/interface/draw/colours';
import { bolt } from '@content/interface/draw/controls';
import {
  circle,
  clip,
  fill,
  group,
  lighten,
  line,
  mix,
  picture,
  polygon,
  roundRect,
  shape,
  star,
} from '@content/interface/draw/svg';
import { CUSHION, PANE, POST, TUB } from '@/games/claw/rules/plan';

// The cabinet's space, y down.
const W = 750;
const TOP = 40;
/** Down to the lower edge of the tallest window. */
const H = 1000;
const at = (drawing: string) => group(0, -H / 2 - TOP, drawing);

const WALL = '#4d9196';
const GROOVE = '#478a8f';
const SHADE = '#3f7d82';
const SEAT = '#f3c9a0';

const pane = roundRect(PANE.left, -PANE.top, PANE.right - PANE.left, PANE.top - PANE.bottom, 30);

/** The dark mouth from which new toys come, under an awning. */
const hatch = () => {
  const stripe = (i: number) => `M${-56 + i * 32.75} 250H${-56 + (i + 1) * 32.75}V276a16.375 15 0 0 1 -32.75 0Z`;
  const stripes = Array.from({ length: 8 }, (_, i) => fill(stripe(i), i % 2 ? '#cfe3dc' : '#d98d7c'));
  return (
    fill(roundRect(-42, 262, 234, 72, 24), '#234a50') + stripes.join('') + fill('M-56 244H206V258H-56Z', '#9ccac8')
  );
};

/** Shelves full of toys, so far back that only their shapes are seen. */
const shelf = (y: number, from: number, to: number) => {
  const toys = Array.from({ length: Math.floor((to - from) / 62) }, (_, i) => {
    const x = from + 34 + i * 62;
    const ears =
      i % 3 === 0
        ? circle(x - 17, y - 50, 10) + circle(x + 17, y - 50, 10)
        : i % 3 === 1
          ? star(x, y - 58, 17, 8)
          : roundRect(x - 18, y - 70, 36, 30, 8);
    return circle(x, y - 26, 26 - (i % 2) * 3) + ears;
  });
  return fill(toys.join(''), SHADE) + fill(roundRect(from, y, to - from, 12, 6), SHADE);
};

const back = () =>
  fill(pane, WALL) +
  clip(
    pane,
    Array.from({ length: 8 }, (_, i) => fill(`M${-340 + i * 100} 0h50V780h-50Z`, GROOVE)).join('') +
      shelf(236, -345, -170) +
      shelf(236, -130, 350) +
      shelf(440, -150, 350) +
      hatch() +
      fill(`M${PANE.left} ${-PANE.top}H${PANE.right}v26H${PANE.left}Z`, C.ink, 'opacity=".22"'),
  );

const cushion = () => {
  const outline = CUSHION.map(([x, y]) => [x, -y] as const);
  const [left, right] = [outline[0]![0], outline.at(-1)![0]];
  const seat = polygon([...outline, [right, 800], [left, 800]], 14);
  const seams = [-155, 321].map((x) => `M${x} 530V740`).join('');
  return clip(
    pane,
    fill(seat, SEAT) +
      clip(seat, line(seat, 26, lighten(SEAT, 0.45))) +
      line(seams, 4, mix(SEAT, '#b5653f', 0.35)) +
      line(seat, 5.5),
  );
};

const post = () =>
  shape(roundRect(POST.x - 12, -POST.top, 24, POST.top - POST.bottom + 60, 12), C.woodLight, {
    ink: 5,
    dark: C.woodDark,
    dx: -6,
    dy: 0,
  }) +
  line(
    `M${POST.x - 10} ${-POST.top + 40}l20 -12M${POST.x - 10} ${-POST.top + 74}l20 -12M${POST.x - 10} ${-POST.top + 108}l20 -12`,
    5,
    C.foe,
  ) +
  shape(circle(POST.x, -POST.top, 15), C.gold, { ink: 5, dark: C.goldDark, dx: -3, dy: -3 });

const bulb = (x: number, y: number, on: boolean) =>
  fill(circle(x, y, 9), C.ink) +
  fill(circle(x, y, 6), on ? '#fff3a8' : '#ffb52e') +
  fill(circle(x - 2, y - 2, 2), '#fff');

/** Wood around the window; below it the foot, which tall windows see more of. */
const frame = () => {
  const outer = roundRect(-376, 62, 752, 1100, 38);
  const hole = `${outer}${pane}`;
  const bulbs = Array.from(
    { length: 7 },
    (_, i) => bulb(-356, 170 + i * 86, i % 2 === 0) + bulb(360, 170 + i * 86, i % 2 === 1),
  ).join('');
  return (
    `<path d="${hole}" fill="${C.wood}" fill-rule="evenodd"/>` +
    line('M-335 68H335', 5, C.woodLight) +
    line(pane, 16, C.woodDeep) +
    line(pane, 5) +
    line(outer, 6) +
    fill(`M-366 ${-TUB.bottom + 36}H366v9H-366Z`, C.woodDeep) +
    fill(`M-366 ${-TUB.bottom + 45}H366v5H-366Z`, C.woodLight) +
    bulbs +
    // the foot: a grille through which the machine hums
    fill(roundRect(-300, 912, 600, 130, 26), C.woodDeep) +
    Array.from({ length: 6 }, (_, i) =>
      fill(roundRect(-280, 926 + i * 18, 560, 8, 4), mix(C.woodDeep, C.ink, 0.45)),
    ).join('') +
    bolt(-336, 890, 8) +
    bolt(336, 890, 8)
  );
};

/** Light on the glass, over everything. */
const glass = () =>
  clip(
    pane,
    fill('M-340 120L-180 120L-340 420Z', '#fff', 'opacity=".13"') +
      fill('M-150 120L-108 120L-340 555L-340 478Z', '#fff', 'opacity=".1"') +
      fill('M348 500L348 742L240 742Z', '#fff', 'opacity=".08"'),
  );

const options = { page: 'cabinet', trim: false, scale: 1.5 };
export default {
  'cabinet/back': picture(W, H, at(back()), options),
  'cabinet/cushion': picture(W, H, at(cushion()), options),
  'cabinet/post': picture(W, H, at(post()), { ...options, trim: true }),
  'cabinet/frame': picture(W, H, at(frame()), options),
  'cabinet/glass': picture(W, H, at(glass()), { ...options, trim: true }),
};
