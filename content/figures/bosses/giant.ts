/*
 * Holds what the bosses share: a skeleton, a resting pose, a set of movements, and builders for
 * arms, legs, fist and face. A boss makes its parts, with or without the builders, and passes them
 * to giant, which lays the boss's own bones, rest and keys over the common ones and returns the
 * Figure. The limb art is drawn around its own joint, so the measures in the builders and the
 * offsets in the skeleton depend on each other. The face is a function of the mood, handed to
 * moody and tied to the head bone.
 */
import type { Figure } from '../Figure';
import { moody } from '../face';
import type { Bone, Mood, Part } from '../look';
import { blob, box, dark, ell, flat, INK, line, mix, type SolidStyle, solid } from '../paint';
import { type Keys, layKeys } from '../poses';

/** Bosses are drawn at their own size, about 450 high in the end, with a bolder outline. */
const SIZE = 0.86;
/**
 * The caller's style is spread last and wins: { s: 9 } gives s 9 and keeps w 8.
 */
export const big = (d: string, fill: string, style: SolidStyle = {}) => solid(d, fill, { s: 14, w: 8, ...style });

/** What the kinds of giants have in common. Two arms with elbows, the rest is up to each. */
const KEYS: Keys = {
  breath: { crew: [0, 0, 0, 1.015, 0.98], head: [1, 0, 3], armF: 5, foreF: -6, armB: 3, foreB: -5 },
  stepA: { crew: [-5, 0, 0], legF: [-12, 16, -18], legB: 5, armF: 14, foreF: -12, head: 3 },
  pass: { crew: [0, 0, -3, 0.99, 1.015], foreF: -4 },
  stepB: { crew: [5, 0, 0], legB: [-16, 12, -18], legF: -5, armF: -14, foreF: -6, head: -3 },
  windup: {
    crew: [0, -14, 0, 1.03, 0.96],
    body: -9,
    head: 5,
    legF: 7,
    legB: -9,
    armB: -52,
    foreB: -26,
    weapon: 34,
    armF: 22,
    foreF: -30,
  },
  hit: {
    crew: [0, 20, 2, 1.03, 0.97],
    body: 9,
    head: -7,
    legF: [10, -8, -2],
    legB: [-8, 8, 0],
    armB: 22,
    foreB: 16,
    weapon: 34,
    armF: 34,
    foreF: -20,
  },
  hurt: { crew: [-22, -10, -20], body: -8, head: -12, armB: -40, foreB: -30, armF: 30, legB: -16 },
  dead: { crew: [-78, 60, -120], legF: -6, legB: -24, armF: -20, foreF: 10, armB: 62, foreB: 20, weapon: 66, head: 8 },
};

export interface Giant {
  /**
   * In the bosses here, a part without a bone of its own uses the name of a bone as its key.
   */
  parts: Record<string, Part>;
  /** Places that differ from the usual ones, or are new. */
  bones?: Record<string, Bone>;
  rest?: Record<string, number>;
  keys?: Keys;
}

/**
 * Offsets count from the parent's joint. The head lies at -92 - 196 = -288 from the root, about
 * 248 high after SIZE.
 */
const BONES: Record<string, Bone> = {
  root: { parent: null, x: 0, y: 0, scale: SIZE },
  crew: { parent: 'root', x: 0, y: 0 },
  body: { parent: 'crew', x: 0, y: -92 },
  legB: { parent: 'crew', x: 54, y: -76 },
  legF: { parent: 'crew', x: -58, y: -76 },
  head: { parent: 'body', x: 34, y: -196 },
  hat: { parent: 'head', x: 0, y: 0 },
  armB: { parent: 'body', x: 112, y: -186 },
  armF: { parent: 'body', x: -116, y: -186 },
  foreB: { parent: 'armB', x: 0, y: 56 },
  foreF: { parent: 'armF', x: 0, y: 56 },
  weapon: { parent: 'foreB', x: 0, y: 72 },
};

/**
 * A bone given by a boss replaces the whole entry, so a new root must repeat its scale. A replaced
 * key keeps its old place and a new one goes to the end: goose's neck comes after the head that
 * hangs on it, so the order of keys does not promise parents first. In rest, -58 - 22 + 88 leaves
 * the weapon 8 degrees from upright.
 */
export const giant = ({ parts, bones, rest, keys }: Giant): Figure => ({
  parts,
  bones: { ...BONES, ...bones },
  rest: { armF: 16, foreF: -14, armB: -58, foreB: -22, weapon: 88, ...rest },
  keys: layKeys(KEYS, keys),
  spin: {},
});

/** A fist around 0,0. */
export const fist = (skin: string, x = 0, y = 0) =>
  big(
    blob(
      `${x - 40},${y - 26} ${x},${y - 40} ${x + 40},${y - 22} ${x + 46},${y + 14} ${x + 20},${y + 38} ${x - 26},${y + 38} ${x - 46},${y + 10}`,
    ),
    skin,
    {
      s: 12,
      inner: line(
        `M${x + 8} ${y + 40}V${y + 14}M${x + 26} ${y + 36}V${y + 12}M${x - 12} ${y + 40}V${y + 16}`,
        dark(skin, 0.5),
        6,
      ),
    },
  );

/** Upper arm and forearm of both sides; the elbow is 56 below the shoulder, the fist 72 below the elbow. */
export function arms(sleeve: string, skin: string, cuff: string): Record<string, Part> {
  // Reaches to 78, past the elbow at 56, so that the joint stays closed when the arm bends.
  const upper = big(blob('-44,-10 -30,-46 2,-56 34,-46 46,-10 42,34 34,66 0,78 -34,66 -42,34'), sleeve, {
    hl: [-20, -30, 12, 7, -35],
  });
  // The fist goes last, its top at 34 overlapping the cuff, which ends at 46.
  const fore =
    big(blob('-38,0 -26,-26 0,-36 28,-26 38,0 40,44* -38,44*'), sleeve, { s: 12 }) +
    big(box(-42, 22, 84, 24, 8), cuff, { s: 6, w: 7 }) +
    fist(skin, 0, 74);
  // The bosses here give the body layer 40, between the two arms.
  return {
    armB: { layer: 10, art: upper },
    foreB: { layer: 11, art: fore },
    armF: { layer: 80, art: upper },
    foreF: { layer: 81, art: fore },
  };
}

export const legs = (art: string): Record<string, Part> => ({
  legB: { layer: 20, art },
  legF: { layer: 30, art },
});

interface FaceStyle {
  eyes: readonly (readonly [x: number, y: number, r: number])[];
  nose?: readonly [x: number, y: number, rx: number, ry: number];
  /**
   * Used only to tint the nose, so it has no effect without one.
   */
  skin: string;
  brow: string;
  /** Line of the brows; one for each mood would be too much for a giant. */
  brows: string;
  /**
   * Shown on 'fight' only; falls back to brows.
   */
  angryBrows?: string;
  /**
   * Painted after eyes and brows but before the nose, which may hide a seam.
   */
  mouth: (mood: Mood) => string;
  /** Lies below eyes and mouth: a muzzle, a beak. */
  under?: string;
  layer?: number;
}

/** Large eyes, heavy brows, and the family nose. */
export const giantFace = ({
  eyes,
  nose,
  skin,
  brow,
  brows,
  angryBrows = brows,
  mouth,
  under = '',
  layer = 55,
}: FaceStyle) =>
  moody(
    layer,
    (mood) =>
      under +
      eyes
        .map(([x, y, r]) => {
          // A cross instead of an eye, reaching 0.8 of the radius each way; the brows are dropped
          // in this mood too.
          if (mood === 'ko')
            return line(
              `M${x - r * 0.8} ${y - r * 0.8}L${x + r * 0.8} ${y + r * 0.8}M${x + r * 0.8} ${y - r * 0.8}L${x - r * 0.8} ${y + r * 0.8}`,
              INK,
              11,
            );
          // The curve sags by half its control offset: 9 for a radius of 20.
          if (mood === 'blink') return line(`M${x - r} ${y}Q${x} ${y + r * 0.9} ${x + r} ${y}`, INK, 9);
          // White, pupil, glint, in that order. For a radius of 20 the pupil sits 5 right and 4
          // down, so the giant looks ahead and slightly down.
          return (
            solid(ell(x, y, r, r * 1.05), '#fff', { s: 0, w: 7 }) +
            flat(ell(x + r * 0.25, y + r * 0.2, r * 0.5, r * 0.58), INK) +
            flat(ell(x + r * 0.05, y - r * 0.12, r * 0.2), '#fff')
          );
        })
        .join('') +
      (mood === 'ko' ? '' : line(mood === 'fight' ? angryBrows : brows, brow, 17)) +
      mouth(mood) +
      (nose
        ? solid(ell(...nose), mix(skin, '#ff6a4a', 0.45), { s: 6, w: 0, hl: [nose[0] - 6, nose[1] - 7, 6, 3.5, -20] })
        : ''),
    'head',
  );

/**
 * Hangs 36 down from y. What the caller paints next should cover the straight top edge.
 */
export const tongue = (x: number, y: number) =>
  solid(blob(`${x - 15},${y}* ${x + 17},${y - 2}* ${x + 19},${y + 34} ${x - 9},${y + 36}`), '#ff8f8f', { s: 4, w: 6 });
