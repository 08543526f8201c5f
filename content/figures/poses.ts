/**
 * A few key poses, shared by all figures; the clips run through them.
 * A bone's entry is its turn in degrees (clockwise, as in the drawings), then shift and scale: [turn, dx, dy, sx, sy].
 */
import type { Gait, Hold, Mood } from './look';

export type Turn = number | readonly [turn: number, dx?: number, dy?: number, sx?: number, sy?: number];
export type Pose = Record<string, Turn>;
export type Key = 'breath' | 'stepA' | 'pass' | 'stepB' | 'windup' | 'hit' | 'hurt' | 'dead';
export type Keys = Partial<Record<Key, Pose>>;

export const CLIPS = ['idle', 'move', 'attack', 'die'] as const;
export type Clip = (typeof CLIPS)[number];
/** Seconds. */
export const LENGTH: Record<Clip, number> = { idle: 1.2, move: 0.6, attack: 0.7, die: 0.8 };
/** The blow falls here, as a share of the attack. */
export const BLOW = 0.5;

export const GAITS: Record<Gait, Keys> = {
  foot: {
    breath: { crew: [0, 0, 0, 1.02, 0.975], head: [1.5, 0, 1], hat: [-1, 0, 0.5], armF: 4, armB: -4 },
    stepA: { crew: [0, 0, 3, 1.02, 0.98], legF: [-38, 13, 0], legB: [36, -13, 0], body: 6, head: -5, hat: 1.5 },
    pass: { crew: [0, 0, -4, 0.98, 1.03], body: 3, hat: [-1.5, 0, -1.5] },
    stepB: { crew: [0, 0, 3, 1.02, 0.98], legF: [36, 2, 0], legB: [-38, -2, 0], body: 6, head: -2, hat: 1.5 },
    windup: { crew: [0, -6, 0, 1.05, 0.94], body: -13, head: 7, hat: 2, legF: 12, legB: -14 },
    hit: { crew: [0, 13, 2, 0.98, 1.03], body: 16, head: -11, hat: [-3, 0, -3], legF: 34, legB: -30 },
    hurt: { crew: [-26, -8, -20], body: -10, head: -14, hat: [-8, 0, -4], legB: -30, legF: 16 },
    dead: { crew: [-80, 16, -30], legF: -6, legB: -40, head: 10 },
  },
  beast: {
    breath: { mount: [0, 0, 2], mhead: 3, tail: 7 },
    stepA: { m1: 24, m2: -26, m3: -26, m4: 24, mount: [2, 0, 2], mhead: 5, tail: 9, head: -3 },
    pass: { root: [0, 0, -4], mhead: -4, hat: [0, 0, -1.5] },
    stepB: { m1: -26, m2: 24, m3: 24, m4: -26, mount: [-2, 0, 2], mhead: -2, tail: -9, head: 3 },
    windup: { root: [-13, -8, -2], m2: -30, m4: -40, mhead: -10, tail: 16, body: 8, head: -4 },
    hit: { root: [4, 15, -3], m1: 30, m2: -28, m3: 34, m4: -34, mhead: [17, 7, 4], tail: -14, body: 10, head: -8 },
    hurt: { root: [-10, -8, -8], mhead: -16, body: -12, head: -10 },
    dead: {
      mount: [3, 0, 20],
      m1: [74, -6, 14],
      m3: [76, -4, 14],
      m2: [-74, 6, 14],
      m4: [-76, 4, 14],
      mhead: [16, 2, 2],
      tail: -20,
      body: -26,
      head: -14,
    },
  },
  wheels: {
    breath: { mount: [0, 0, 1.5] },
    stepA: { mount: [3, 0, -1], turret: -2, head: 5 },
    pass: { mount: [-1, 0, -2.5], hat: [0, 0, -1.5] },
    stepB: { mount: [-3, 0, -1], turret: 2, head: -5 },
    windup: { mount: [2, 3, 1], barrel: [-6, 3, 0], head: -4 },
    hit: { root: [-4, -8, 0], barrel: [2, -17, 2], turret: -4, head: 10 },
    hurt: { mount: [-6, 0, -4], head: -12 },
    dead: {
      mount: [5, 0, 5],
      turret: [-15, -8, -3],
      barrel: [34, 4, 4],
      m1: [30, -4, 0],
      m4: [0, 16, 9],
      head: -12,
    },
  },
  mech: {
    breath: { mount: [0, 0, 2.5], barrel: 3, claw: -5 },
    stepA: { m1: [26, -16, 0], m3: [-28, 16, 0], mount: [4, 0, 2] },
    pass: { root: [0, 0, -5] },
    stepB: { m1: -28, m3: 26, mount: [-2, 0, 2] },
    windup: { mount: [-8, -5, 4], barrel: -10, claw: 12 },
    hit: { mount: [-4, -7, 2], barrel: [2, -18, 0], claw: -16, m3: 14 },
    hurt: { mount: [-14, -4, -4] },
    dead: { mount: [16, 8, 34], m1: [-72, 10, 26], m3: [70, -8, 26], barrel: 46, claw: 50 },
  },
};

/** Shooters lean back, not forwards. */
const recoil: Pose = { body: -11, crew: [0, -8, 0], head: 6, hat: [4, 0, -2], legF: 10, legB: -16 };
const aim: Pose = { body: 3, crew: [0, 2, 0], head: 0, legF: 6, legB: -8 };
const swinging: Keys = { stepA: { armF: 14, armB: -12 }, stepB: { armF: -12, armB: 14 } };

export const HOLDS: Record<Hold, Keys> = {
  swing: {
    ...swinging,
    windup: { armF: 122, weapon: -134, armB: -20 },
    hit: { armF: 202, weapon: -92, armB: 62, shield: -62 },
    dead: { armF: -66, weapon: 252, armB: -30, shield: 30 },
  },
  throw: {
    stepA: { armF: 4, armB: -12 },
    stepB: { armF: -4, armB: 14 },
    windup: { armF: 26, weapon: -14, armB: -54 },
    hit: { armF: 134, armB: 60 },
    dead: { armF: -150, weapon: 230 },
  },
  bow: {
    windup: { ...aim, armF: [0, -7, 0], ammo: [0, -7, 0] },
    hit: { ...recoil, body: -5, armF: [30, -10, 0], weapon: -6 },
    dead: { armF: 60, armB: 40 },
  },
  gun: {
    windup: aim,
    hit: { ...recoil, armF: [6, -8, 0], armB: [8, -7, 0], weapon: -16 },
    dead: { armF: -40, armB: 30, weapon: 40 },
  },
  shoulder: { windup: aim, hit: { ...recoil, weapon: [-6, -13, 0] }, dead: { weapon: [86, -4, 4], armB: 60 } },
  staff: {
    stepA: { armF: 14, armB: -4 },
    stepB: { armF: -12, armB: 4 },
    windup: { armB: -38, weapon: 6, armF: -30, head: -6 },
    hit: { armB: -8, weapon: 28, armF: 40, body: 8, head: -4 },
    dead: { armB: 20, weapon: 60, armF: -30 },
  },
  lance: { windup: { armB: 8, weapon: 10 }, hit: { armB: [-8, 2, 17], weapon: 62, mhead: [-12, 0, -4] } },
  bait: { windup: { armF: -26 }, hit: { armF: 4 }, dead: { armF: 22 } },
  reins: { windup: { armF: -24, armB: -24 }, hit: { armF: 14, armB: 14 }, dead: { armF: 60, armB: 30 } },
  push: { windup: { body: -6 }, hit: { body: -16, head: 14, armF: -10, armB: -10 }, dead: { armF: 40, armB: 20 } },
  crew: { dead: { armF: 30 } },
};

/** Rest angles by the way a thing is held. 0 = the arm hangs down, minus = forwards. */
export const REST: Record<Hold, Record<string, number>> = {
  swing: { armF: 50, weapon: -78, armB: -42, shield: 42 },
  throw: { armF: 150, weapon: -150, armB: -38 },
  bow: { armF: -80, armB: -84, weapon: 84 },
  gun: { armF: -52, weapon: 50, armB: -72 },
  shoulder: { armF: -48, armB: -112 },
  staff: { armF: 16, armB: -78, weapon: 98 },
  lance: { armF: -46, armB: -62, weapon: 78 },
  bait: { armF: -58, weapon: 58, armB: -50 },
  reins: { armF: -58, armB: -68 },
  push: { armF: -62, armB: -78 },
  crew: { armF: -52, armB: -60 },
};

type Ease = 'soft' | 'out' | 'in';
const EASE: Record<Ease, (u: number) => number> = {
  soft: (u) => u * u * (3 - 2 * u),
  out: (u) => 1 - (1 - u) ** 3,
  in: (u) => u ** 2.2,
};

interface Frame {
  key: Key | 'rest';
  at: number;
  ease?: Ease;
  /** Share of the way back to the key before: a bounce, an afterswing. */
  back?: number;
}
const FRAMES: Record<Clip, readonly Frame[]> = {
  idle: [
    { key: 'rest', at: 0 },
    { key: 'breath', at: 0.5 },
    { key: 'rest', at: 1 },
  ],
  move: [
    { key: 'stepA', at: 0 },
    { key: 'pass', at: 0.25 },
    { key: 'stepB', at: 0.5 },
    { key: 'pass', at: 0.75 },
    { key: 'stepA', at: 1 },
  ],
  attack: [
    { key: 'rest', at: 0 },
    { key: 'windup', at: 0.3, ease: 'out' },
    { key: 'windup', at: 0.38 },
    { key: 'hit', at: BLOW, ease: 'in' },
    { key: 'hit', at: 0.66, back: 0.12, ease: 'out' },
    { key: 'rest', at: 1 },
  ],
  die: [
    { key: 'rest', at: 0 },
    { key: 'hurt', at: 0.22, ease: 'out' },
    { key: 'dead', at: 0.52, ease: 'in' },
    { key: 'dead', at: 0.63, back: 0.14, ease: 'out' },
    { key: 'dead', at: 0.74, ease: 'in' },
    { key: 'dead', at: 1 },
  ],
};

/** When a face changes. */
export const MOODS: Record<Clip, readonly { at: number; mood: Mood }[]> = {
  idle: [
    { at: 0, mood: 'calm' },
    { at: 0.72, mood: 'blink' },
    { at: 0.82, mood: 'calm' },
  ],
  move: [{ at: 0, mood: 'calm' }],
  attack: [
    { at: 0, mood: 'calm' },
    { at: 0.3, mood: 'fight' },
    { at: 0.85, mood: 'calm' },
  ],
  die: [{ at: 0, mood: 'ko' }],
};

const REST_TURN = [0, 0, 0, 1, 1];
const numbers = (turn: Turn = 0) => {
  const given = typeof turn === 'number' ? [turn] : turn;
  return REST_TURN.map((rest, i) => given[i] ?? rest);
};
const between = (a: readonly number[], b: readonly number[], t: number) => a.map((v, i) => v + (b[i] - v) * t);

/** Turn, shift and scale of a bone in a clip at the time t = 0…1. */
export function boneAt(keys: Keys, clip: Clip, bone: string, t: number): number[] {
  const frames = FRAMES[clip];
  const value = (key: Frame['key']) => (key === 'rest' ? REST_TURN : numbers(keys[key]?.[bone]));
  const reached = (i: number) => {
    const { key, back = 0 } = frames[i];
    if (!back) return value(key);
    const before = frames.slice(0, i).findLast((frame) => frame.key !== key);
    return between(value(key), value(before?.key ?? 'rest'), back);
  };
  const next = Math.max(
    1,
    frames.findIndex((frame) => t <= frame.at),
  );
  const [a, b] = [frames[next - 1], frames[next]];
  return between(reached(next - 1), reached(next), EASE[b.ease ?? 'soft']((t - a.at) / (b.at - a.at)));
}

export const moodAt = (clip: Clip, t: number): Mood => MOODS[clip].findLast((change) => change.at <= t)?.mood ?? 'calm';

/** Lays the keys of later lists over those of earlier ones, bone by bone. */
export function layKeys(...lists: readonly (Keys | undefined)[]): Keys {
  const out: Keys = {};
  for (const keys of lists) {
    for (const [key, pose] of Object.entries(keys ?? {}) as [Key, Pose][]) out[key] = { ...out[key], ...pose };
  }
  return out;
}
