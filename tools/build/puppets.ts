/*
 * Turns puppets, whose clips are functions of time, into tables of whole numbers. `buildSkeleton`
 * replaces names by indexes and has `sample` call `place` once per frame. `place` walks the bones
 * from parent to child: `matrix` gives a bone's place within its parent, `combine` carries it into
 * the puppet's space. Only bones with a slot reach the result, where `differences` shortens each
 * channel.
 */
import type { BonePose, BuiltFrame, BuiltPuppetClip, BuiltSkeleton, Puppet, PuppetClip } from './types';

const FPS = 30;

/** Whole numbers per unit of a pose channel: a, b, c, d, x, y, alpha. */
const UNITS = [4096, 4096, 4096, 4096, 16, 16, 255];

/** The place of a bone in its puppet: a, b, c, d, x, y and alpha. */
type Matrix = [number, number, number, number, number, number, number];

/** Samples the clips of a puppet, so that the game only copies places. */
export function buildSkeleton(path: string, puppet: Puppet, frames: Record<string, BuiltFrame>): BuiltSkeleton {
  const names = Object.keys(puppet.pictures);
  const slots = puppet.slots.map(({ name }) => name);
  const bones = puppet.bones.map(({ name }) => name);
  const find = (list: string[], name: string, what: string) => {
    const index = list.indexOf(name);
    if (index < 0) throw new Error(`puppet "${path}": ${what} "${name}"`);
    return index;
  };
  // -1 stands for no picture, because 0 is the index of a real one.
  const picture = (name: string | null, where: string) =>
    name === null ? -1 : find(names, name, `${where} has no picture`);

  const skins = Object.entries(puppet.skins ?? {}).map(([skin, pictures]) => {
    const where = `skin "${skin}"`;
    const swaps = Object.entries(pictures).map(([slot, name]) => [
      find(slots, slot, `${where} has no slot`),
      picture(name, where),
    ]);
    return [skin, Object.fromEntries(swaps)];
  });

  const clips = Object.entries(puppet.clips).map(([name, clip]): [string, BuiltPuppetClip] => {
    const where = `clip "${name}"`;
    // `place` looks poses up by bone name and takes a missing one as rest, so a misspelt bone
    // would just stand still without this check.
    for (const bone of Object.keys(clip.bones)) find(bones, bone, `${where} has no bone`);
    // Times come as shares of the clip and leave as seconds: 0.25 in a clip of 2 s becomes 0.5.
    const swaps = (clip.swap ?? []).map((swap) => ({
      slot: find(slots, swap.slot, `${where} has no slot`),
      t: swap.t * clip.duration,
      picture: picture(swap.picture, where),
    }));
    const events = (clip.events ?? []).map((event) => ({ name: event.name, t: event.t * clip.duration }));
    return [
      name,
      {
        duration: clip.duration,
        loop: clip.loop ?? false,
        ...sample(path, puppet, clip),
        swaps: swaps.sort((a, b) => a.t - b.t),
        events: events.sort((a, b) => a.t - b.t),
      },
    ];
  });

  return {
    fps: FPS,
    pictures: names.map((name) => frames[name]!),
    slots: puppet.slots.map((source) => ({
      name: source.name,
      picture: picture(source.picture, `slot "${source.name}"`),
    })),
    skins: Object.fromEntries(skins),
    clips: Object.fromEntries(clips),
    foot: puppet.foot ?? { x: 0, y: 0 },
    height: puppet.height ?? 150,
  };
}

function sample(path: string, puppet: Puppet, clip: PuppetClip): { frames: number; poses: number[][][] } {
  // Both ends are sampled, hence the extra one: 0.5 s gives 16 frames at t = 0, 1/15 ... 1. The
  // minimum of 2 keeps the division by `frames - 1` from being one by zero.
  const frames = Math.max(2, Math.round(clip.duration * FPS) + 1);
  const samples = Array.from({ length: frames }, (_, i) => place(path, puppet, clip, i / (frames - 1)));
  // Ordered by slot, channel, frame. Rounding comes before the differences, so adding them up
  // again gathers no error.
  const poses = puppet.slots.map(({ bone }) =>
    UNITS.map((unit, channel) => differences(samples.map((places) => Math.round(places[bone]![channel]! * unit)))),
  );
  return { frames, poses };
}

/**
 * The first value, then the steps: 5, 7, 6 becomes 5, 2, -1. A channel that never changes shrinks
 * to one number, which can't be mistaken for a full list, as a clip has at least 2 frames.
 */
function differences(values: number[]): number[] {
  if (values.every((value) => value === values[0])) return [values[0]!];
  return values.map((value, i) => (i ? value - values[i - 1]! : value));
}

function place(path: string, puppet: Puppet, clip: PuppetClip, t: number): Record<string, Matrix> {
  const places: Record<string, Matrix> = {};
  for (const bone of puppet.bones) {
    const pose: BonePose = clip.bones[bone.name]?.(t) ?? {};
    const local = matrix(bone, pose);
    if (!local.every(Number.isFinite)) throw new Error(`puppet "${path}": "${bone.name}" has no place at ${t}`);
    // Null marks a root; undefined means that the parent comes later in the list or not at all.
    const parent = bone.parent === null ? null : places[bone.parent];
    if (parent === undefined)
      throw new Error(`puppet "${path}": the parent of "${bone.name}" does not stand before it`);
    places[bone.name] = parent ? combine(parent, local) : local;
  }
  for (const { name, bone } of puppet.slots) {
    if (!places[bone]) throw new Error(`puppet "${path}": slot "${name}" hangs on the missing bone "${bone}"`);
  }
  return places;
}

function matrix(bone: Puppet['bones'][number], pose: BonePose): Matrix {
  const { angle = 0, x = 0, y = 0, sx = 1, sy = 1, alpha = 1 } = pose;
  const turn = ((bone.angle + angle) * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return [cos * sx, sin * sx, -sin * sy, cos * sy, bone.x + x, bone.y + y, alpha];
}

/**
 * The parent acts on what the child has already done. A child at (10, 0) under a parent at (5, 0)
 * turned by 90 degrees lands at (5, 10). Alphas multiply, so children fade with their parent.
 */
function combine([a, b, c, d, x, y, alpha]: Matrix, m: Matrix): Matrix {
  return [
    a * m[0] + c * m[1],
    b * m[0] + d * m[1],
    a * m[2] + c * m[3],
    b * m[2] + d * m[3],
    a * m[4] + c * m[5] + x,
    b * m[4] + d * m[5] + y,
    alpha * m[6],
  ];
}
