import { TEAMS, type Team } from '@content/figures/look';
import { box, dark, flat, INK, line, poly, put, solid, tuft } from '@content/figures/paint';
import type { BonePose, Puppet } from '@tools/build/types';
import { pole, WOOD } from './building';
import type { Scene } from './Scene';
import { SCENES } from './scenes';

const SCALE = 1.1;
/** Holds every home on either side of its pivots. */
const R = 290;
/** A home breaks in two; the halves turn about their outer feet. */
const FOOT = 96;
const CRACK: NonNullable<Scene['crack']> = [
  [-4, -R],
  [9, -232],
  [-12, -196],
  [14, -152],
  [-11, -112],
  [13, -72],
  [-9, -34],
  [5, 12],
];
/** The right half lies over the left one, so that no seam is seen while the home stands. */
const LAP = 6;

/** The halves, each with its foot in the middle, and the broken edge of the right one. */
function broken(art: string, crack = CRACK) {
  const points = (shift: number) => crack.map(([x, y]) => `${x + shift},${y}`).join(' ');
  const half = (outline: string) =>
    `<clipPath id="half"><path d="${poly(outline)}"/></clipPath><g clip-path="url(#half)">${art}</g>`;
  const edge = (shift: number) =>
    `<mask id="wall" style="mask-type:alpha" x="${-R}" y="${-R}" width="${2 * R}" height="${2 * R}" maskUnits="userSpaceOnUse">${art}</mask>` +
    `<g mask="url(#wall)">${line(`M${points(shift).replaceAll(' ', 'L')}`, INK, 4)}</g>`;
  return {
    left: put(half(`${-R},${-R} ${points(0)} ${-R},12`) + edge(-2), FOOT),
    right: put(half(`${points(-LAP)} ${R},12 ${R},${-R}`), -FOOT),
    edge: put(edge(2 - LAP), -FOOT),
  };
}

const STONE = '-1,0.5 -0.8,-0.5 -0.1,-0.8 0.8,-0.5 1,0.4 0.2,0.7';
const chunk = (x: number, y: number, r: number, turn: number, colour: string) => {
  const outline = STONE.split(' ').map((point) =>
    point
      .split(',')
      .map((v) => Number(v) * r)
      .join(','),
  );
  return put(solid(poly(outline.join(' ')), colour), x, y, turn);
};

const heap = ({ rubble: [wall, other, bright] }: Scene) =>
  chunk(-34, -52, 25, 20, other) +
  chunk(32, -50, 27, -14, wall) +
  chunk(-2, -76, 22, 6, wall) +
  chunk(-88, -14, 27, 8, wall) +
  chunk(90, -12, 26, -10, other) +
  chunk(58, -24, 22, 30, wall) +
  chunk(-56, -18, 24, -20, bright) +
  put(solid(box(-50, -6, 100, 13, 3), WOOD, { s: 3 }), 4, -30, -14) +
  chunk(-16, -8, 24, 10, wall) +
  chunk(30, -4, 17, 40, bright);

const dust = (colour: string) =>
  flat(tuft('-30,16 -46,2 -38,-18 -20,-24 -8,-38 14,-34 24,-20 42,-12 46,6 30,16 0,20', 0.32), colour) +
  flat(tuft('-30,16 -44,4 -28,4 -8,8 14,2 32,6 46,2 30,16 0,20', 0.16), dark(colour, 0.12));

const span = (t: number, from: number, to: number) => Math.min(Math.max((t - from) / (to - from), 0), 1);
const ease = (t: number) => 1 - (1 - t) ** 3;
/** Falls, and hops once when it is down. */
const drop = (t: number) => (t < 0.7 ? (t / 0.7) ** 2 : 1 - 0.5 * (1 - ((t - 0.85) / 0.15) ** 2) * 0.25);
/** Pops out of the ground. */
const pop = (t: number) => (t < 0.6 ? 1.15 * ease(t / 0.6) : 1.15 - 0.15 * ((t - 0.6) / 0.4));

const tremble = (t: number) => (t < 0.16 ? 2.4 * Math.sin(t * 190) : 0);
const lean =
  (angle: number, from: number) =>
  (t: number): BonePose => {
    const fallen = drop(span(t, from, from + 0.42));
    return {
      angle: Math.sign(angle) * 1.2 * span(t, 0.02, 0.1) + angle * fallen,
      x: tremble(t) - Math.sign(angle) * 4 * fallen,
      y: -10 * fallen,
      sy: 1 - 0.14 * fallen,
    };
  };
const puff =
  (x: number, y: number, size: number, from: number, stays = 0) =>
  (t: number): BonePose => {
    const grown = ease(span(t, from, from + 0.3));
    return {
      x: x * (0.7 + 0.3 * grown),
      y: y + 12 * span(t, from, 1),
      sx: 0.1 + size * grown,
      sy: 0.1 + size * grown,
      alpha: t < from ? 0 : 1 - (1 - stays) * span(t, from + 0.34, 1),
    };
  };

const SMOKE = {
  smoke1: puff(-70, 150, 1.1, 0.2, 0.85),
  smoke2: puff(16, 196, 1.4, 0.28, 0.85),
  smoke3: puff(78, 138, 0.9, 0.34, 0.85),
};
const DUST = {
  dust1: puff(-128, 4, 1.1, 0.14),
  dust2: puff(-74, 0, 1.5, 0.2),
  dust3: puff(-10, 8, 1.8, 0.26),
  dust4: puff(62, 0, 1.5, 0.22),
  dust5: puff(126, 4, 1.2, 0.16),
};
const HIDDEN = (): BonePose => ({ alpha: 0 });

/** All homes of a side: one skin per age; they stand, and they fall. */
export function homes(team: Team, scenes = SCENES): Puppet {
  const pictures: Puppet['pictures'] = {
    smoke: { svg: dust('#b9b2bd'), r: 60 },
    dust: { svg: dust('#fff6e2'), r: 60 },
    surrender: { svg: pole(0, 0, 92, '#ffffff', 48), r: 120, scale: SCALE },
  };
  const skins: NonNullable<Puppet['skins']> = {};
  scenes.forEach((scene, i) => {
    const parts = broken(scene.base(TEAMS[team]), scene.crack);
    const skin = Object.entries({ ...parts, heap: heap(scene) }).map(([slot, svg]) => {
      const name = `${slot}${i + 1}`;
      pictures[name] = { svg, r: R, scale: SCALE, page: `home${i + 1}` };
      return [slot, name];
    });
    skins[`base${i + 1}`] = Object.fromEntries(skin);
  });

  const clouds = { ...SMOKE, ...DUST };
  const bones = ['left', 'right', 'heap', 'surrender', ...Object.keys(clouds)];
  const place = { left: -FOOT, right: FOOT, surrender: 96 } as Record<string, number>;
  const still = Object.fromEntries(['heap', 'surrender', 'edge', ...Object.keys(clouds)].map((bone) => [bone, HIDDEN]));
  return {
    page: 'homes',
    pictures,
    bones: [
      ...bones.map((name) => ({ name, parent: null, x: place[name] ?? 0, y: 0, angle: 0 })),
      { name: 'edge', parent: 'right', x: 0, y: 0, angle: 0 },
    ],
    slots: [
      ...Object.keys(SMOKE).map((name) => ({ name, bone: name, picture: 'smoke' })),
      { name: 'left', bone: 'left', picture: null },
      { name: 'right', bone: 'right', picture: null },
      { name: 'edge', bone: 'edge', picture: null },
      { name: 'surrender', bone: 'surrender', picture: 'surrender' },
      { name: 'heap', bone: 'heap', picture: null },
      ...Object.keys(DUST).map((name) => ({ name, bone: name, picture: 'dust' })),
    ],
    skins,
    clips: {
      default: { duration: 0.1, bones: still },
      animation: {
        duration: 1.5,
        bones: {
          ...clouds,
          left: lean(11, 0.16),
          right: lean(-9.5, 0.2),
          edge: (t) => ({ alpha: t > 0.02 ? 1 : 0 }),
          heap: (t) => ({ sx: 0.6 + 0.4 * span(t, 0.3, 0.4), sy: pop(span(t, 0.3, 0.5)), alpha: t < 0.3 ? 0 : 1 }),
          surrender: (t) => ({
            angle: -10 + 8 * Math.sin(t * 40) * (1 - span(t, 0.7, 1)),
            y: 90 * (pop(span(t, 0.64, 0.84)) - 1),
            alpha: t < 0.64 ? 0 : 1,
          }),
        },
      },
    },
    height: 275,
  };
}

export const home = (age: number, team: Team = 'blue') => SCENES[age - 1].base(TEAMS[team]);
