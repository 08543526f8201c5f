import type { Vec2 } from '@/engine';

// The cabinet's shapes and weights, for its bodies and its pictures alike. All places are seen from the cabinet's node,
// y up. Whoever changes one of them runs `npm run simulate -- --game claw` afterwards.

export type Outline = readonly (readonly [x: number, y: number])[];

/** Points around (x, y) that are seen from there. */
export const around = (outline: Outline, x = 0, y = 0): Vec2[] => outline.map(([px, py]) => ({ x: px - x, y: py - y }));

/** The window in its front. */
export const PANE = { left: -340, right: 348, top: -120, bottom: -742 };
/** Between the bucket and the pile. */
export const POST = { x: -198.883, half: 12, top: -424, bottom: -745 };
export const BUCKET = { x: -275, y: -690, rim: -650 };

/** A tub no wider than the claw reaches, with shoulders from which everything slides in: what lay beside it would stay. */
export const TUB = { left: -123, right: 293, shoulder: -500, bottom: -720 };
const HOLLOW = (TUB.right - TUB.left) / 4;
/** The tub's surface, from the post to the right wall. */
export const CUSHION: Outline = [
  [-199, TUB.shoulder + 75],
  [TUB.left, TUB.shoulder],
  [TUB.left + 4, TUB.bottom + 12],
  ...[0, 1, 2, 3].flatMap((i): Outline => {
    const x = TUB.left + HOLLOW * (i + 0.5);
    return [
      [x - 14, TUB.bottom],
      [x + 14, TUB.bottom],
      [x + HOLLOW / 2 - (i === 3 ? 4 : 0), TUB.bottom + 12],
    ];
  }),
  [TUB.right, TUB.shoulder],
  [360, TUB.shoulder + 60],
];

/** Where the four walls stand, and their outlines: the floor, the post, the left side, the right side. */
export const WALLS: readonly { readonly x: number; readonly y: number; readonly outline: Outline }[] = [
  { x: 87.196, y: -692.741, outline: [[-199, -820], [360, -820], ...[...CUSHION].reverse()] },
  {
    ...{ x: -198.883, y: -545.408 },
    outline: [
      [POST.x - 12, POST.bottom],
      [POST.x + 12, POST.bottom],
      [POST.x + 12, POST.top - 10],
      [POST.x + 6, POST.top],
      [POST.x - 6, POST.top],
      [POST.x - 12, POST.top - 10],
    ],
  },
  {
    ...{ x: -354.396, y: -304.269 },
    outline: [
      [-415, -765],
      [PANE.left, -765],
      [PANE.left, 93],
      [-415, 93],
    ],
  },
  {
    ...{ x: 393.217, y: -206.79 },
    outline: [
      [PANE.right, -765],
      [453, -765],
      [453, 93],
      [PANE.right, 93],
    ],
  },
];

/** Toys are balls; hats only stick out. */
export const BALL = 33;
export const BOX = { w: 60, h: 54 };
export const STONE: Outline = [
  [-34, -8],
  [-22, -27],
  [8, -30],
  [32, -16],
  [34, 10],
  [14, 29],
  [-20, 27],
];

/** The hand in the cabinet, and its fingers' hinges in the hand, with the carriage at x 0. */
export const HAND = { x: -90, y: -84 };
export const HINGES = { left: { x: -18.614, y: -129.839 }, right: { x: 18.686, y: -129.839 } };
/** The hook of the closed right finger, seen from its hinge. The arm above isn't solid: it would squeeze two toys. */
export const HOOK: Outline = [
  [-18, -74],
  [-14, -79],
  [44, -10],
  [44, -2],
  [34, -4],
];
/** Held under the load while the claw carries it, seen from the left hinge. */
export const BLOCK = { x: 18.396, y: -101.035, w: 20, h: 8 };
/** Degrees from an open finger to a closed one. */
export const CLOSED = 40;
