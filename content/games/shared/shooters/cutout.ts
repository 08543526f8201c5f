import { boxAround } from '@content/figures/bounds';
import type { BonePose, Puppet } from '@tools/build/types';

// Puppets of a few pieces that move as their clips say. Everything here is seen as in the drawings: y down, clockwise.

export interface Cut {
  art: string;
  x?: number;
  y?: number;
  turn?: number;
  /** Moves with this piece, and its place is seen from there. */
  parent?: string;
  /** Other drawings that a clip can put in this place. */
  others?: Record<string, string>;
}

export interface Move {
  turn?: number;
  x?: number;
  y?: number;
  /** Both directions, if `sy` doesn't say otherwise. */
  size?: number;
  sy?: number;
  alpha?: number;
}

export interface Take {
  seconds: number;
  loop?: boolean;
  /** What is not named here stands still, or is not seen where `only` is set. */
  moves: Record<string, (t: number) => Move>;
  only?: boolean;
  /** Piece, moment 0…1, name of the other drawing; no name is the first one again. */
  faces?: readonly (readonly [piece: string, at: number, other?: string])[];
  events?: readonly (readonly [name: string, at: number])[];
}

const poseOf = ({ turn = 0, x = 0, y = 0, size = 1, sy = size, alpha = 1 }: Move): BonePose => ({
  ...{ angle: -turn, x, y: -y },
  ...{ sx: size, sy, alpha },
});

/** `cuts` from back to front. */
export function cutout(cuts: Record<string, Cut>, takes: Record<string, Take>, height = 100): Puppet {
  const pictures: Puppet['pictures'] = {};
  for (const [name, { art, others = {} }] of Object.entries(cuts)) {
    pictures[name] = { svg: art, ...boxAround(art) };
    for (const [other, drawing] of Object.entries(others)) {
      pictures[`${name}-${other}`] = { svg: drawing, ...boxAround(drawing) };
    }
  }
  const names = Object.keys(cuts);
  const depth = (name: string): number => (cuts[name]!.parent ? 1 + depth(cuts[name]!.parent!) : 0);
  return {
    pictures,
    bones: names
      .toSorted((a, b) => depth(a) - depth(b))
      .map((name) => {
        const { parent = null, x = 0, y = 0, turn = 0 } = cuts[name]!;
        return { name, parent, x, y: -y, angle: -turn };
      }),
    slots: names.map((name) => ({ name, bone: name, picture: name })),
    clips: Object.fromEntries(
      Object.entries(takes).map(([clip, { seconds, loop, moves, only, faces = [], events = [] }]) => [
        clip,
        {
          duration: seconds,
          loop,
          bones: Object.fromEntries(
            names.map((name) => [name, (t: number) => poseOf(moves[name]?.(t) ?? (only ? { alpha: 0 } : {}))]),
          ),
          swap: faces.map(([slot, t, other]) => ({ slot, t, picture: other ? `${slot}-${other}` : slot })),
          events: events.map(([name, t]) => ({ name, t })),
        },
      ]),
    ),
    height,
  };
}

/** Back and forth, `rounds` times in a clip. */
export const sway =
  (turn: number, rounds = 1, lag = 0, rest: Move = {}) =>
  (t: number): Move => ({ ...rest, turn: (rest.turn ?? 0) + turn * Math.sin((t * rounds - lag) * 2 * Math.PI) });

/** 0 before `from`, 1 after `to`. */
export const span = (t: number, from: number, to: number) => Math.min(Math.max((t - from) / (to - from), 0), 1);
export const soft = (t: number) => t * t * (3 - 2 * t);
export const out = (t: number) => 1 - (1 - t) ** 3;
