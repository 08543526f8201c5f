import { C } from '@content/interface/draw/colours';
import { type IconName, icon } from '@content/interface/draw/icons';
import {
  circle,
  clip,
  fill,
  glint,
  group,
  lighten,
  line,
  mix,
  outlined,
  type Point,
  polygon,
  roundRect,
  shade,
  star,
} from '@content/interface/draw/svg';
import { CELL, SHAPES, type Shape, sizeOf } from '../sizes';

// Toy blocks. A block that is chained to a producer is awake and lies on light, one that is not sleeps.

export type Mood = 'awake' | 'asleep' | 'shout';

/** From the smallest to the largest, so that colour and outline both tell the level. */
const FACES = ['#ffcb3d', '#6ad13c', '#3fb2ff', '#b27bff', '#ff7fae', '#ff8f3f'];
const SLEEP = '#9d97b8';
const LIGHT = '#ffdf5e';
const GAP = 6;
const LIP = 8;

/** All colours but the ink grow pale. */
const dull = (drawing: string) =>
  drawing.replace(/#[0-9a-f]{6}/g, (colour) =>
    colour === C.ink || colour === C.white ? colour : mix(colour, SLEEP, 0.72),
  );

/** The outline around the covered cells, `inset` inside of them. */
function outline({ rows }: Shape, inset: number, radius: number): string {
  const { w, h } = sizeOf({ rows });
  const [left, top] = [-w / 2, -h / 2];
  const isL = rows.length === 2 && rows[0]!.length === 1;
  if (!isL) return roundRect(left + inset, top + inset, w - 2 * inset, h - 2 * inset, radius);
  const [x0, x1, x2] = [left + inset, left + CELL - inset, left + w - inset];
  const [y0, y1, y2] = [top + inset, top + CELL + inset, top + h - inset];
  const corners: Point[] = [
    [x0, y0],
    [x1, y0],
    [x1, y1, radius * 0.6],
    [x2, y1],
    [x2, y2],
    [x0, y2],
  ];
  return polygon(corners, radius * 1.3);
}

const eye = (x: number, y: number, r: number) =>
  fill(circle(x, y, r, r * 1.18), C.ink) + fill(circle(x - r * 0.28, y - r * 0.42, r * 0.4), '#fff');
const arc = (x: number, y: number, r: number, up: boolean) =>
  line(`M${x - r} ${y}Q${x} ${y + (up ? -1.5 : 1.5) * r} ${x + r} ${y}`, r * 0.62);

type Nose = 'beak' | 'snout' | 'muzzle' | 'none';
/** Eyes and mouth, `s` times as large as on the smallest block. */
function face(x: number, y: number, s: number, mood: Mood, nose: Nose): string {
  const cheeks = fill(circle(-19, 9, 5, 3.6) + circle(19, 9, 5, 3.6), '#ff6f7f', 'opacity=".45"');
  const apart = nose === 'snout' ? 15 : 11.5;
  const eyes = {
    awake: eye(-apart, 0, 5.6) + eye(apart, 0, 5.6),
    asleep: arc(-apart, 1, 5.6, false) + arc(apart, 1, 5.6, false),
    shout: arc(-apart, 1, 6, true) + arc(apart, 1, 6, true),
  }[mood];
  const throat =
    fill('M-9 6H9C9 19 -9 19 -9 6Z', '#7a2b22', `stroke="${C.ink}" stroke-width="3"`) +
    fill(circle(0, 14, 4.5, 2.6), '#ff8f8f');
  const mouths: Record<Mood, string> = {
    awake: line('M-5.5 8.5Q0 14 5.5 8.5', 3.6),
    asleep: fill(circle(0, 11, 3, 2.4), C.ink),
    shout: throat,
  };
  const border = `stroke="${C.ink}" stroke-width="3" stroke-linejoin="round"`;
  const open = mood === 'shout';
  const noses: Record<Nose, string> = {
    none: mouths[mood],
    beak: open
      ? fill(polygon('-7 5, 0 1, 7 5, 0 9', 1), '#ff8f3f', border) +
        fill(polygon('-6 10, 6 10, 0 17', 1), '#ff8f3f', border)
      : fill(polygon('-7 7, 0 3, 7 7, 0 13', 1), '#ff8f3f', border),
    snout:
      (open ? group(0, 9, throat) : '') +
      fill(circle(0, 9, 10, 7), '#ffb0cc', border) +
      fill(circle(-3.5, 9, 1.9, 2.7) + circle(3.5, 9, 1.9, 2.7), C.ink),
    muzzle:
      (open ? group(0, 8, throat, 0.9) : line('M-7 14Q-3.5 18 0 13.5Q3.5 18 7 14', 3)) +
      fill(polygon('-5 6, 5 6, 0 12', 2), '#8a3c2a', border) +
      line('M-17 9H-27M-17 13L-26 16M17 9H27M17 13L26 16', 2.2),
  };
  return group(x, y, eyes + (mood === 'asleep' ? '' : cheeks) + noses[nose], s);
}

const letterZ = (x: number, y: number, size: number) =>
  [
    [13, '#fff'],
    [5, '#6f68a0'],
  ]
    .map(([width, colour]) => group(x, y, line('M-6 -7H6L-6 7H6', width as number, colour as string), size))
    .join('');

/** Crown of the largest one. */
const crown = (x: number, y: number, s: number) =>
  group(
    x,
    y,
    fill(
      polygon('-24 12, -28 -14, -12 -2, 0 -20, 12 -2, 28 -14, 24 12', 3),
      C.gold,
      `stroke="${C.ink}" stroke-width="4.5"`,
    ),
    s,
  );

/** Lies under everything that is chained: neighbours melt into one field of light. */
const light = (shape: Shape) => fill(outline(shape, -1, 16), LIGHT) + fill(outline(shape, 2, 14), '#fff3a6');

/** What makes an animal of a block; drawn on its face, cut off at its outline. */
const COATS: ((colour: string) => string)[] = [
  // chick
  (c) => fill(circle(-26, 24, 9, 13) + circle(26, 24, 9, 13), mix(c, '#ff9a1f', 0.45)),
  // caterpillar
  (c) =>
    line('M-4 -50Q8 -5 -4 40M40 -50Q52 -5 40 40', 4, shade(c, 0.2)) +
    fill([-66, -40, -14, 14, 40, 66].map((x) => circle(x, 33, 8, 7)).join(''), mix(c, '#fff27a', 0.55)),
  // whale
  (c) =>
    fill('M-140 18C-70 4 40 26 140 6V60H-140Z', lighten(c, 0.62)) +
    line('M-60 22V40M-36 21V40M-12 22V40M12 23V40M36 22V40M60 19V40', 3, lighten(c, 0.2)),
  // dinosaur
  (c) =>
    fill('M-92 70C-50 52 40 66 92 52V100H-92Z', lighten(c, 0.5)) +
    fill(circle(-70, 4, 9) + circle(-52, 22, 6) + circle(68, 18, 9) + circle(48, 8, 5), shade(c, 0.16)),
  // pig
  (c) =>
    fill(polygon('-84 -84, -38 -84, -66 -44', 8) + polygon('84 -84, 38 -84, 66 -44', 8), shade(c, 0.2)) +
    fill(circle(0, 74, 60, 34), lighten(c, 0.35)),
  // lion
  (c) => {
    const tufts = Array.from({ length: 14 }, (_, i) => {
      const a = (i * Math.PI) / 7;
      return circle(66 * Math.cos(a), -40 + 64 * Math.sin(a), 19);
    });
    return (
      fill(tufts.join(''), '#c8551f') +
      fill(circle(0, -40, 62, 58), lighten(c, 0.28)) +
      fill(circle(0, 132, 66, 50), lighten(c, 0.4))
    );
  },
];
const NOSES: Nose[] = ['beak', 'none', 'none', 'none', 'snout', 'muzzle'];

const body = (level: number, colour: string, mood: Mood) => {
  const shape = SHAPES[level - 1]!;
  const d = outline(shape, GAP, 17);
  const { w, h } = sizeOf(shape);
  const lit = mood === 'shout' ? lighten(colour, 0.3) : colour;
  const top = `<g transform="translate(0 ${-LIP})">${fill(d, lit)}${clip(d, COATS[level - 1]!(lit))}</g>`;
  const width = level === 4 ? CELL : w;
  const glow = line(
    `M${-w / 2 + GAP + 17} ${-h / 2 + GAP + 6}H${-w / 2 + width - GAP - 30}`,
    4.5,
    '#fff',
    'opacity=".8"',
  );
  return outlined(d, shade(colour, 0.36), 4) + clip(d, top) + (mood === 'asleep' ? '' : glow);
};

/** The animal alone, as it stands about at home. */
export function toy(level: number, mood: Mood): string {
  const { x, y, size } = SHAPES[level - 1]!.face;
  const head = face(x, y, size, mood, NOSES[level - 1]!);
  return body(level, FACES[level - 1]!, mood) + (level === 6 ? crown(0, -116, 1.05) : '') + head;
}

/** Soldier block 1 to 6; its number is a label of its own. */
export function soldierBlock(level: number, mood: Mood): string {
  const shape = SHAPES[level - 1]!;
  const { x, y, size } = shape.face;
  const animal = toy(level, mood);
  if (mood !== 'asleep') return light(shape) + animal;
  return dull(animal) + letterZ(x + 25 * size, y - 13 * size, Math.min(1.5, size * 0.8));
}

// ---- skill blocks: round, so that nobody takes them for a soldier's

export const SKILLS = {
  meteor: { icon: 'meteor', colour: '#7a3fe0' },
  rage: { icon: 'rage', colour: '#ffd9a8' },
  push: { icon: 'push', colour: '#2f80c8' },
  meat: { icon: 'meat', colour: '#ffe1c2' },
  gold: { icon: 'coin', colour: '#3f9a5f' },
  freeze: { icon: 'snow', colour: '#2a6fd0' },
} as const satisfies Record<string, { icon: IconName; colour: string }>;
export type Skill = keyof typeof SKILLS;

export function skillBlock(skill: Skill, mood: Mood, isLit = mood !== 'asleep'): string {
  const { icon: sign, colour } = SKILLS[skill];
  const medal =
    outlined(circle(0, 1, 37), C.goldDark, 4) +
    fill(circle(0, -2, 36), mood === 'shout' ? '#fff1a8' : C.gold) +
    fill(circle(0, -1, 28.5), C.ink) +
    fill(circle(0, -1, 25.5), colour) +
    icon(sign, 0, -1, mood === 'shout' ? 50 : 43) +
    glint(-23, -24, 3.4, 7);
  return mood === 'asleep' ? dull(medal) : (isLit ? light(SHAPES[0]!) : '') + medal;
}

// ---- locked bags: nobody's block; a price hangs on them

const CLOTH = '#b98a5e';
export function bag(columns: number, rows: number): string {
  const [w, h] = [columns * CELL - 12, rows * CELL - 12];
  const [x, y] = [-w / 2, -h / 2];
  const neck = y + 20;
  const sack =
    `M${x + 14} ${neck}C${x - 4} ${neck + h * 0.25} ${x - 4} ${y + h - 4} ${x + 18} ${y + h}H${-x - 18}` +
    `C${-x + 4} ${y + h - 4} ${-x + 4} ${neck + h * 0.25} ${-x - 14} ${neck}Z`;
  const frill = polygon(
    Array.from({ length: 2 * columns + 3 }, (_, i): Point => {
      const t = i / (2 * columns + 2);
      return [x + 12 + (w - 24) * t, i % 2 ? y + 7 : y];
    }).concat([
      [-x - 20, neck + 3],
      [x + 20, neck + 3],
    ]),
    4,
  );
  const patch = group(
    x + 22,
    y + h - 20,
    fill(roundRect(-10, -8, 20, 16, 4), '#8fb7d9', `stroke="${C.ink}" stroke-width="2.5" stroke-dasharray="4 3"`),
    1,
    -14,
  );
  return (
    outlined(sack, shade(CLOTH, 0.4), 4) +
    clip(sack, `<g transform="translate(-5 -7)">${fill(sack, CLOTH)}</g>`) +
    fill(frill, lighten(CLOTH, 0.2), `stroke="${C.ink}" stroke-width="4" stroke-linejoin="round"`) +
    line(`M${x + 18} ${neck + 4}H${-x - 18}`, 10) +
    line(`M${x + 18} ${neck + 4}H${-x - 18}`, 4.5, '#ffe0a0') +
    (rows > 1 ? patch : '') +
    icon('lock', columns > 1 ? -x - 30 : 0, neck + 5, 36)
  );
}

// ---- what the board is made of

export const tile = () =>
  fill(roundRect(-42, -42, 84, 84, 15), '#372a86') + fill(roundRect(-42, -38, 84, 80, 15), '#4a3ba6');

/** The cell beside a producer: the chain begins here. */
export const port = () =>
  fill(roundRect(-42, -42, 84, 84, 15), '#e0a22e') +
  fill(roundRect(-42, -38, 84, 80, 15), '#6b56cf') +
  line(roundRect(-33, -31, 66, 64, 11), 5, LIGHT, 'stroke-dasharray="13 9"') +
  line('M-8 -14L7 1L-8 16', 9, LIGHT);

/** Under the block in the hand, and seen all around it; code gives it its colour. */
export const cellLight = () =>
  line(roundRect(-53, -53, 106, 106, 24), 18, '#fff', 'opacity=".5"') +
  fill(roundRect(-50, -50, 100, 100, 20), '#fff', 'opacity=".7"') +
  line(roundRect(-50, -50, 100, 100, 20), 8, '#fff');

/** Stands between cells and lets no chain through; `length` cells long, lying. */
export function wall(length: number): string {
  const w = length * CELL - 10;
  const bar = roundRect(-w / 2, -8, w, 16, 8);
  const stripes = Array.from({ length: Math.ceil(w / 26) + 1 }, (_, i) => {
    const x = -w / 2 + i * 26;
    return `M${x - 8} 9L${x + 6} -9H${x + 19}L${x + 5} 9Z`;
  });
  const knob = (x: number) => outlined(circle(x, 0, 9), '#e8e2f2', 3.5) + glint(x - 3, -3, 2, 3);
  return (
    outlined(bar, '#fff', 4) +
    clip(bar, fill(stripes.join(''), C.foe) + fill(roundRect(-w / 2, 3, w, 6), C.ink, 'opacity=".18"')) +
    knob(-w / 2) +
    knob(w / 2)
  );
}

/** A piece of a wall that can be broken through, one cell long. */
export const dash = () => line('M-36 0H36', 14) + line('M-36 0H36', 7, '#fff', 'stroke-dasharray="14 15"');

/** Where the shop puts a block. */
export const slot = () =>
  fill(roundRect(-49, -49, 98, 98, 20), '#3b2d8c') +
  fill(roundRect(-49, -44, 98, 93, 20), '#5846b8') +
  line(roundRect(-41, -37, 82, 79, 14), 3.5, '#8a78e6', 'stroke-dasharray="10 9"');

/** Runs along the chain when it grows. */
export const sparkle = () => fill(star(0, 0, 20, 6, 4, -90, 1), '#fffbe0') + fill(circle(0, 0, 6), '#fff');
