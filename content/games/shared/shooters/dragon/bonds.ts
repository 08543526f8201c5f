import { soldier, soldierLook } from '@content/figures/Figure';
import { dark, ell, flat, line, put, solid } from '@content/figures/paint';
import { soldierHead } from '@content/figures/portrait';
import { C } from '@content/interface/draw/colours';
import { gearOutline } from '@content/interface/draw/gears';
import { type IconName, icon } from '@content/interface/draw/icons';
import { circle, clip, fill, group, picture, shape } from '@content/interface/draw/svg';
import type { Picture, Puppet } from '@tools/build/types';
import { SCRAPS } from '../boxes';
import { cutout, type Move, out, span, type Take } from '../cutout';

/** The six ages' gifts: colour, who shows on the badge, what it does. */
const BONDS: readonly (readonly [colour: string, soldier: number, sign: IconName])[] = [
  ['#c5e88a', 3, 'clock'],
  ['#ffd97a', 4, 'bolt'],
  ['#9fd6b8', 8, 'target'],
  ['#a8d8ea', 12, 'wave'],
  ['#cfcba6', 15, 'meteor'],
  ['#c8c0f0', 18, 'star'],
];

const badge = (age: number) => {
  const [colour, who, sign] = BONDS[age - 1]!;
  const ring = circle(0, 0, 34);
  return (
    shape(gearOutline(22.5, { tip: 45, root: 39, rootWidth: 12, tipWidth: 8 }), C.gold, {
      ink: 5,
      dark: C.goldDark,
      dx: -2,
      dy: -3,
    }) +
    fill(ring, colour, `stroke="${C.ink}" stroke-width="4"`) +
    clip(ring, group(-39, -35, soldierHead(soldier(who), '').svg, 0.72)) +
    group(29, 29, fill(circle(0, 0, 17), C.ink) + fill(circle(0, 0, 13.5), C.paper) + icon(sign, 0, 0, 24))
  );
};

/** One of three who are still to come together. */
const face = (colour: string, who: number) => {
  const ring = circle(0, 0, 21);
  return (
    fill(ring, colour, `stroke="${C.ink}" stroke-width="4.5"`) +
    clip(ring, group(-24, -22, soldierHead(soldier(who), '').svg, 0.44))
  );
};

const HINT = { w: 310, h: 116 };
/** Slides in from the left edge when a bond is called: its people, all three. */
const hint = (age: number) => {
  const [colour] = BONDS[age - 1]!;
  const sheet = 'M-165 -46H104L150 0L104 46H-165Z';
  return (
    solid(sheet, colour, { s: 0, w: 6, inner: flat('M-170 26H170V60H-170Z', dark(colour, 0.2)) }) +
    [0, 1, 2].map((i) => group(-146 + i * 78, -44, soldierHead(soldier(3 * (age - 1) + i + 1), '').svg, 0.84)).join('')
  );
};

export function bondImages(): Record<string, Picture> {
  const pictures: Record<string, Picture> = {
    'bond/wait': picture(86, 86, fill(circle(0, 0, 43), C.ink, 'opacity=".72"'), { trim: false }),
  };
  BONDS.forEach(([colour], i) => {
    for (const kind of [1, 2, 3]) pictures[`bond/face${i + 1}${kind}`] = picture(48, 48, face(colour, 3 * i + kind));
    pictures[`bond/age${i + 1}`] = picture(100, 100, badge(i + 1));
    pictures[`bond/hint${i + 1}`] = picture(HINT.w + 20, HINT.h, hint(i + 1));
  });
  return pictures;
}

// ---- what they do, over the whole field: 700 wide, 800 high

const shot = (soldierNumber: number, size: number) => {
  const look = soldierLook(soldierNumber);
  return put(look.bullet!(look), 0, 0, 100, size);
};
const PLACES = [
  [-260, 180],
  [90, 260],
  [250, 60],
  [-90, -40],
  [-280, -190],
  [180, -150],
  [20, 120],
  [-180, 60],
  [300, -250],
] as const;
const hidden: Move = { alpha: 0 };

/** Things fall out of the sky, a little one after the other, each with a flash. */
function rain(clip: string, art: string, seconds: number, blast: number, loop = false): Puppet {
  const cuts: Record<string, { art: string }> = {};
  const moves: Take['moves'] = {};
  PLACES.forEach(([x, y], i) => {
    const start = (i / PLACES.length) * 0.5;
    cuts[`flash${i}`] = { art: SCRAPS.flash };
    moves[`flash${i}`] = (t) => {
      const part = span(t, start + 0.25, start + 0.48);
      return part <= 0 || part >= 1
        ? hidden
        : { x, y, size: blast * (0.3 + 0.7 * out(part)), alpha: 1 - span(part, 0.5, 1) };
    };
  });
  PLACES.forEach(([x, y], i) => {
    const start = (i / PLACES.length) * 0.5;
    cuts[`shot${i}`] = { art };
    moves[`shot${i}`] = (t) => {
      const part = span(t, start, start + 0.26);
      return part <= 0 || part >= 1 ? hidden : { x: x + 130 * (1 - part), y: y - 740 * (1 - part) };
    };
  });
  return cutout(cuts, { [clip]: { seconds, loop, moves } });
}

/** Honey on the path: whoever crawls through it takes all day. */
const honey = (): Puppet => {
  const drop = solid(ell(0, 0, 92, 26), '#ffb52e', { s: 5, w: 5, hl: [-40, -9, 20, 5, -6] });
  const bubble = solid(ell(0, 0, 12, 11), '#ffd36b', { s: 2, w: 4, hl: [-4, -4, 3, 2] });
  const cuts: Record<string, { art: string }> = {};
  const moves: Take['moves'] = {};
  PLACES.slice(0, 7).forEach(([x, y], i) => {
    cuts[`honey${i}`] = { art: drop };
    moves[`honey${i}`] = (t) => ({
      x,
      y,
      size: 1 + 0.05 * Math.sin((t + i / 7) * 2 * Math.PI),
      sy: 1 - 0.06 * Math.sin((t + i / 7) * 2 * Math.PI),
    });
    cuts[`bubble${i}`] = { art: bubble };
    moves[`bubble${i}`] = (t) => {
      const u = (t * 2 + i * 0.37) % 1;
      return { x: x - 30 + i * 8, y: y - 4 - 10 * u, size: 0.4 + u * 0.7, alpha: u > 0.92 ? 0 : 1 };
    };
  });
  return cutout(cuts, { ani1: { seconds: 1.6, loop: true, moves } });
};

/** Around the racing pointer. */
const flash = (): Puppet => {
  const spark = put(icon('bolt', 0, 0, 46), 0, -58);
  const cuts = Object.fromEntries([0, 1, 2, 3].map((i) => [`bolt${i}`, { art: spark }]));
  const moves = Object.fromEntries(
    [0, 1, 2, 3].map((i) => [
      `bolt${i}`,
      (t: number): Move => ({ turn: 360 * t + 90 * i, size: 1 + 0.15 * Math.sin((t * 4 + i / 4) * 2 * Math.PI) }),
    ]),
  );
  return cutout(
    { ring: { art: line(ell(0, 0, 58), '#fff3b0', 8) }, ...cuts },
    { animation: { seconds: 0.5, loop: true, moves } },
  );
};

export const bondPuppets = (): Record<string, Puppet> => ({
  'bond/age1': honey(),
  'bond/flash': flash(),
  meteors: rain('animation', put(icon('meteor', 0, 0, 150), 0, 0, -20), 1.5, 1.7),
  'bond/age3': rain('hit', shot(8, 1.5), 1.1, 0.8),
  'bond/age4': rain('hit', shot(12, 1.5), 1, 1.2, true),
  'bond/age5': rain('animation3', shot(14, 1.7), 1.2, 1.6),
  'bond/age6': rain('hit', shot(17, 2.2), 0.9, 1.1),
});
