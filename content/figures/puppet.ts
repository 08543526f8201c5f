import type { BonePose, Puppet } from '@tools/build/types';
import { boundsOf, boxAround } from './bounds';
import { draw, type Figure, held } from './Figure';
import { BLOW, boneAt, CLIPS, type Clip, LENGTH, MOODS } from './poses';

/** Bones in an order in which parents stand before their children. */
function parentsFirst(figure: Figure): string[] {
  const sorted: string[] = [];
  const visit = (name: string | null) => {
    if (name === null || sorted.includes(name)) return;
    visit(figure.bones[name].parent);
    sorted.push(name);
  };
  for (const [part, { bone = part }] of Object.entries(figure.parts)) visit(bone);
  return sorted;
}

/**
 * The builder's form of a figure that was drawn once for each skin; the first skin is the one without a name too. The
 * sizes of its bones go into the pictures, since the builder's bones have none.
 */
export function puppet(skins: Record<string, Figure>, page: string): Puppet {
  const [[, figure], ...others] = Object.entries(skins);
  const names = parentsFirst(figure);
  const sizes: Record<string, number> = {};
  const sizeAbove = (name: string) => sizes[figure.bones[name].parent ?? ''] ?? 1;
  for (const name of names) sizes[name] = sizeAbove(name) * (figure.bones[name].scale ?? 1);

  const pictures: Puppet['pictures'] = {};
  const pictureOf = (name: string, art: string, size: number) => {
    const svg = size === 1 ? art : `<g transform="scale(${size})">${art}</g>`;
    pictures[name] = { svg, ...boxAround(svg) };
    return name;
  };
  const parts = Object.entries(figure.parts).sort(([, a], [, b]) => a.layer - b.layer);
  const slots = parts.map(([name, { art, moods, bone = name }]) => {
    for (const [mood, drawing] of Object.entries(moods ?? {})) pictureOf(`${name}-${mood}`, drawing, sizes[bone]);
    return { name, bone, picture: pictureOf(name, art, sizes[bone]) };
  });
  const inSkin = (skin: string, other: Figure) =>
    parts
      .filter(([name, { art }]) => other.parts[name].art !== art)
      .map(([name, { moods, bone = name }]) => {
        if (moods) throw new Error(`"${name}" changes with the mood and can't wear the team's colour`);
        return [name, pictureOf(`${name}-${skin}`, other.parts[name].art, sizes[bone])];
      });

  const clip = (name: Clip): Puppet['clips'][string] => ({
    duration: LENGTH[name],
    loop: name === 'idle' || name === 'move',
    bones: Object.fromEntries(
      names.map((bone) => [bone, (t: number) => bonePose(figure, name, bone, sizeAbove(bone), t)]),
    ),
    swap: Object.keys(figure.parts)
      .filter((part) => figure.parts[part].moods)
      .flatMap((slot) =>
        MOODS[name].map(({ at, mood }) => ({ slot, t: at, picture: mood === 'calm' ? slot : `${slot}-${mood}` })),
      ),
    events: name === 'attack' ? [{ t: BLOW, name: 'attack' }] : [],
  });

  return {
    page,
    pictures,
    bones: names.map((name) => {
      const { parent, x, y } = figure.bones[name];
      const size = sizeAbove(name);
      return { name, parent, x: x * size, y: -y * size, angle: -(figure.rest[name] ?? 0) };
    }),
    slots,
    skins: Object.fromEntries([
      [Object.keys(skins)[0], {}],
      ...others.map(([skin, other]) => [skin, Object.fromEntries(inSkin(skin, other))]),
    ]),
    clips: Object.fromEntries(CLIPS.map((name) => [name, clip(name)])),
    foot: { x: 0, y: 0 },
    height: Math.round(-boundsOf(draw(figure)).y),
  };
}

function bonePose(figure: Figure, clip: Clip, bone: string, size: number, t: number): BonePose {
  const [turn, dx, dy, sx, sy] = boneAt(figure.keys, clip, bone, t);
  const spin = clip === 'move' ? (figure.spin[bone] ?? 0) * t : 0;
  const there = held(figure, bone, clip, t);
  return { angle: -turn - spin, x: dx * size, y: -dy * size, sx: sx * there, sy: sy * there, alpha: there ? 1 : 0 };
}
