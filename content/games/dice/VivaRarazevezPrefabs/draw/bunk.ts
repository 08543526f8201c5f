import { boxAround } from '@content/figures/bounds';
import { C } from '@content/interface/draw/colours';
import { circle, fill, line, mix, shape } from '@content/interface/draw/svg';
import type { BonePose, Puppet, PuppetClip } from '@tools/build/types';
import { bed, dizzy, peek, SLEEPERS, type Sleeper } from './beds';
import { drawBox, FLAT, type Turn, turned } from './cube';

// A die: a wooden box with a bed on every side. It is tossed, tumbles, lands, shows who has to get up, and dozes off.

const SIZE = 170;
/** Wood, and what is carved into the foot end, by age. */
const BOXES: readonly { colour: string; carving: string }[] = [
  {
    colour: '#c9b193',
    carving:
      'M-20 -6Q-26 -16 -17 -16Q-12 -16 -12 -10H12Q12 -16 17 -16Q26 -16 20 -6Q26 4 17 4Q12 4 12 -2H-12Q-12 4 -17 4Q-26 4 -20 -6Z',
  },
  { colour: '#e3ad5f', carving: 'M-26 4V-14H-8V-2H0V-14H18V-2H26V4H12V-8H6V4H-14V-8H-20V4Z' },
  { colour: '#c98846', carving: 'M0 -20L16 -14V-6Q14 6 0 12Q-14 6 -16 -6V-14Z' },
  { colour: '#b9705a', carving: `${circle(0, -4, 14)}M-30 -8H-20V0H-30ZM20 -8H30V0H20Z` },
  { colour: '#97a765', carving: 'M0 -20L5 -9L17 -8L8 0L11 12L0 5L-11 12L-8 0L-17 -8L-5 -9Z' },
  { colour: '#dfe4f5', carving: `${circle(0, -4, 11)}M-32 -4Q0 -18 32 -4Q0 10 -32 -4Z` },
];

const foot = ({ colour, carving }: (typeof BOXES)[number]) =>
  `<g transform="translate(0 4) scale(1 2.1)">${fill(carving, mix(colour, C.ink, 0.48))}</g>` +
  [-35, 35]
    .map(
      (x) =>
        `<g transform="translate(${x} 0) scale(1 2.6)">${fill(circle(0, 0, 4.5), C.gold, `stroke="${C.ink}" stroke-width="2.4"`)}</g>`,
    )
    .join('');

const onTop = (art: string) => drawBox({ size: SIZE, colour: '#000000', sides: [art], bare: true }, FLAT);

/** Turns until the top side is up again. */
const TURNS = 8;
const AXIS = [1, 0.42, 0.24] as const;
const tumbling = (age: number): string[] => {
  const sides = ([1, 4, 2, 5, 3, 6] as const).map((sleeper) => dizzy(sleeper, age));
  return Array.from({ length: TURNS - 1 }, (_, i) => {
    const turn: Turn = turned(AXIS, ((i + 1) * 360) / TURNS);
    return drawBox({ size: SIZE, colour: BOXES[age - 1]!.colour, sides }, turn);
  });
};

const puff =
  fill(circle(-16, 4, 17) + circle(8, -4, 22) + circle(28, 8, 13), '#fff', 'opacity=".9"') +
  fill(circle(0, 12, 12), '#dfe3ff');
const letterZ = (size: number) =>
  line(`M${-size} ${-size}H${size}L${-size} ${size}H${size}`, size * 0.95 + 7, '#5a66c9') +
  line(`M${-size} ${-size}H${size}L${-size} ${size}H${size}`, size * 0.95, '#fff');
const spark = shape('M0 -24L7 -7L24 0L7 7L0 24L-7 7L-24 0L-7 -7Z', '#fff3a0', { ink: 4, flat: true });

// ---- motion, in seconds

const LENGTH = 2.9;
const LANDS = 0.6;
const smooth = (x: number) => x * x * (3 - 2 * x);
const between = (t: number, from: number, to: number) => Math.min(1, Math.max(0, (t - from) / (to - from)));
/** A leap of the given height between two moments. */
const leap = (t: number, from: number, to: number, height: number) => {
  const u = between(t, from, to);
  return 4 * height * u * (1 - u);
};
/** Pressed flat at a moment, and swinging back. */
const squash = (t: number, at: number, much: number) => {
  const u = t - at;
  return u < 0 || u > 0.4 ? 0 : much * Math.cos(u * 26) * (1 - u / 0.4);
};
const flat = (amount: number): BonePose => ({ sx: 1 + amount * 0.8, sy: 1 - amount });

const dozing = (t: number) => smooth(between(t, 2.1, 2.4));
const zPose =
  (delay: number) =>
  (seconds: number): BonePose => {
    const u = ((((seconds + delay) % 2.4) + 2.4) % 2.4) / 2.4;
    return {
      x: 14 * Math.sin(u * 6) + 20 * u,
      y: 62 * u,
      sx: 0.4 + u,
      sy: 0.4 + u,
      alpha: u < 0.86 ? Math.min(1, u * 12) : (1 - u) * 7,
    };
  };

type Motion = (seconds: number) => BonePose;
const clip = (duration: number, bones: Record<string, Motion>, more: Partial<PuppetClip> = {}): PuppetClip => ({
  duration,
  bones: Object.fromEntries(Object.entries(bones).map(([name, motion]) => [name, (t: number) => motion(t * duration)])),
  ...more,
});

const dust =
  (side: 1 | -1, at: number): Motion =>
  (t) => {
    const u = between(t, at, at + 0.42);
    return {
      x: side * 62 * Math.sqrt(u),
      y: 12 * u,
      sx: side * (0.5 + u),
      sy: 0.5 + u,
      alpha: u > 0 && u < 1 ? 1 - u * u : 0,
    };
  };
const hidden: Motion = () => ({ alpha: 0 });
/** All that only a throw shows. */
const calm = { peek: hidden, spin: hidden, dustL: hidden, dustR: hidden, spark1: hidden, spark2: hidden };
/** An eye that opens at a moment. */
const looksUp = (t: number, at: number): BonePose => {
  const open = smooth(between(t, at, at + 0.12));
  return { sy: 0.2 + 0.8 * open, alpha: open > 0 ? 1 : 0 };
};
const sleeping = { asleep: () => ({ alpha: 1 }), z1: zPose(0.8), z2: zPose(2) };

/** Looks of one age; skins "touzi_skin_1" to "touzi_skin_6" say who lies on top. */
export function bunk(age: number): Puppet {
  const box = BOXES[age - 1]!;
  const pictures: Puppet['pictures'] = {};
  const add = (name: string, svg: string, more = {}) => {
    pictures[name] = { svg, ...boxAround(svg), ...more };
    return name;
  };
  add('shade', fill(circle(0, 0, 96, 26), '#3d3f8f', 'opacity=".4"'));
  add('box', drawBox({ size: SIZE, colour: box.colour, sides: ['', foot(box)] }, FLAT));
  const spins = tumbling(age).map((svg, i) => add(`spin${i + 1}`, svg, { scale: 1 }));
  for (const sleeper of SLEEPERS) {
    add(`asleep${sleeper}`, onTop(bed(sleeper, age, false)));
    add(`awake${sleeper}`, onTop(bed(sleeper, age, true)));
  }
  // Homes and crowns have no eyes.
  const peeks = [1, 2, 3].map((soldier) => add(`peek${soldier}`, onTop(peek(soldier, age))));
  add('puff', puff);
  add('spark', spark);
  add('z', letterZ(9));

  const bodyOn = { alpha: 1 };
  /** Thrown up, in the air until `LANDS`, one more small hop. */
  const toss: Motion = (t) => ({
    y: leap(t, 0.08, LANDS, 190) + leap(t, LANDS, 0.86, 34),
    ...flat(squash(t, 0, 0.22) + squash(t, LANDS, 0.3) + squash(t, 0.86, 0.1)),
  });
  const inAir = (t: number) => t > 0.08 && t < LANDS;
  // Twice around, from flat to flat.
  const steps = 2 * spins.length;
  const spinning = Array.from({ length: steps }, (_, i) => ({
    slot: 'spin',
    t: (0.08 + (i * (LANDS - 0.08)) / steps) / LENGTH,
    picture: spins[i % spins.length]!,
  }));
  const excited = (t: number) => leap(t, 1.25, 1.5, 26) + leap(t, 1.5, 1.72, 16);

  return {
    page: `dice${age}`,
    pictures,
    bones: [
      { name: 'ground', parent: null, x: 0, y: -92, angle: 0 },
      { name: 'foot', parent: null, x: 0, y: -104, angle: 0 },
      { name: 'still', parent: 'foot', x: 0, y: 104, angle: 0 },
      { name: 'awake', parent: 'still', x: 0, y: 0, angle: 0 },
      { name: 'asleep', parent: 'still', x: 0, y: 0, angle: 0 },
      { name: 'peek', parent: 'still', x: 0, y: 0, angle: 0 },
      { name: 'spin', parent: 'foot', x: 0, y: 104, angle: 0 },
      { name: 'dustL', parent: null, x: -70, y: -92, angle: 0 },
      { name: 'dustR', parent: null, x: 70, y: -92, angle: 0 },
      { name: 'spark1', parent: null, x: -84, y: 86, angle: 0 },
      { name: 'spark2', parent: null, x: 88, y: 66, angle: 0 },
      { name: 'z1', parent: 'still', x: 44, y: 78, angle: -8 },
      { name: 'z2', parent: 'still', x: 44, y: 78, angle: 10 },
    ],
    slots: [
      { name: 'shade', bone: 'ground', picture: 'shade' },
      { name: 'dustL', bone: 'dustL', picture: 'puff' },
      { name: 'dustR', bone: 'dustR', picture: 'puff' },
      { name: 'box', bone: 'still', picture: 'box' },
      { name: 'awake', bone: 'awake', picture: 'awake1' },
      { name: 'asleep', bone: 'asleep', picture: 'asleep1' },
      { name: 'peek', bone: 'peek', picture: 'peek1' },
      { name: 'spin', bone: 'spin', picture: 'spin1' },
      { name: 'spark1', bone: 'spark1', picture: 'spark' },
      { name: 'spark2', bone: 'spark2', picture: 'spark' },
      { name: 'z1', bone: 'z1', picture: 'z' },
      { name: 'z2', bone: 'z2', picture: 'z' },
    ],
    skins: Object.fromEntries(
      SLEEPERS.map((sleeper: Sleeper) => [
        `touzi_skin_${sleeper}`,
        { awake: `awake${sleeper}`, asleep: `asleep${sleeper}`, peek: peeks[sleeper - 1] ?? `asleep${sleeper}` },
      ]),
    ),
    clips: {
      // The first one is also how a die stands before it is thrown.
      sleep: clip(
        2.4,
        {
          ...sleeping,
          foot: (t) => flat(0.012 + 0.012 * Math.sin((t * Math.PI * 2) / 2.4)),
          ...calm,
        },
        { loop: true },
      ),
      // It is nearly time: the box trembles more and more, and somebody looks up.
      stirs: clip(1, {
        ...sleeping,
        ...calm,
        foot: (t) => ({ x: 5 * t * Math.sin(t * 75), ...flat(0.03 * t * Math.sin(t * 38)) }),
        still: (t) => ({ angle: 2.4 * t * Math.sin(t * 56) }),
        peek: (t) => looksUp(t, 0.3),
        z1: hidden,
        z2: hidden,
      }),
      // Until somebody takes pity.
      waits: clip(
        2.4,
        {
          ...sleeping,
          ...calm,
          foot: (t) => flat(0.02 * Math.sin((t * Math.PI * 2) / 1.2)),
          peek: (t) => looksUp(t < 1.5 ? 1 : t, 1.6),
          z1: hidden,
          z2: hidden,
        },
        { loop: true },
      ),
      animation: clip(
        LENGTH,
        {
          ground: (t) => {
            const high = toss(t).y! / 190;
            return { sx: 1 - 0.4 * high, sy: 1 - 0.4 * high, alpha: 1 - 0.5 * high };
          },
          foot: (t) => ({ ...toss(t), y: toss(t).y! + excited(t) }),
          still: (t) =>
            inAir(t) ? { alpha: 0 } : { ...bodyOn, angle: t > LANDS && t < 0.86 ? 5 * Math.sin((t - LANDS) * 24) : 0 },
          spin: (t) => ({ alpha: inAir(t) ? 1 : 0 }),
          asleep: (t) => ({ alpha: t < 0.08 ? 1 : dozing(t) }),
          peek: hidden,
          dustL: dust(-1, LANDS),
          dustR: dust(1, LANDS),
          spark1: hidden,
          spark2: hidden,
          z1: (t) => ({ ...zPose(0)(t - 2.1), alpha: t > 2.3 ? 1 : 0 }),
          z2: hidden,
        },
        { swap: spinning },
      ),
      animation2: clip(LENGTH, {
        foot: (t) => {
          const high = leap(t, 0, 0.42, 120) + leap(t, 0.42, 0.84, 150) + leap(t, 0.84, 1.2, 80);
          return { y: high, ...flat(squash(t, 0.42, 0.24) + squash(t, 0.84, 0.26) + squash(t, 1.2, 0.2)) };
        },
        still: (t) => ({ angle: t < 1.2 ? 9 * Math.sin((t * Math.PI) / 0.42) : 0 }),
        spin: hidden,
        asleep: (t) => ({ alpha: dozing(t) }),
        peek: hidden,
        dustL: (t) => dust(-1, t < 0.84 ? 0.42 : 0.84)(t),
        dustR: (t) => dust(1, t < 0.84 ? 0.42 : 0.84)(t),
        spark1: (t) => ({
          angle: t * 120,
          sx: 1 + 0.3 * Math.sin(t * 14),
          sy: 1 + 0.3 * Math.sin(t * 14),
          alpha: 1 - dozing(t),
        }),
        spark2: (t) => ({
          angle: -t * 120,
          sx: 1 - 0.3 * Math.sin(t * 14),
          sy: 1 - 0.3 * Math.sin(t * 14),
          alpha: 1 - dozing(t),
        }),
        z1: (t) => ({ ...zPose(0)(t - 2.1), alpha: t > 2.3 ? 1 : 0 }),
        z2: hidden,
      }),
    },
    foot: { x: 0, y: 0 },
    height: 200,
  };
}
