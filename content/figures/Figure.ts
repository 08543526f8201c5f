import { ancient } from './ages/ancient';
import { clockwork } from './ages/clockwork';
import { crystal } from './ages/crystal';
import { dream } from './ages/dream';
import { gunpowder } from './ages/gunpowder';
import { legend } from './ages/legend';
import { middle } from './ages/middle';
import { modern } from './ages/modern';
import { sky } from './ages/sky';
import { space } from './ages/space';
import { stone } from './ages/stone';
import { undersea } from './ages/undersea';
import { face, moody } from './face';
import {
  type Age,
  type Bone,
  type Cycle,
  type Draw,
  type Hold,
  type Look,
  look,
  type Mount,
  type Part,
  type Recipe,
  type Team,
} from './look';
import { BLOW, boneAt, type Clip, GAITS, HOLDS, type Keys, layKeys, moodAt, REST } from './poses';
import { humanHead } from './wardrobe';

export const AGES: readonly Age[] = [
  stone,
  ancient,
  middle,
  gunpowder,
  modern,
  space,
  undersea,
  sky,
  clockwork,
  crystal,
  dream,
  legend,
];

const DEFAULTS: Recipe = {
  mood: 'brave',
  mouth: 'smile',
  eyes: 'dots',
  head: humanHead,
  bulk: 1,
  trousers: '#8a5f3c',
  shoes: '#6b4b38',
  hide: '#c9a58c',
  accent: '#7a5240',
};

/** A cut-out figure: drawings around pivots, bones that carry them, and the key poses it moves through. */
export interface Figure {
  parts: Record<string, Part>;
  bones: Record<string, Bone>;
  /** Rest angles. */
  rest: Record<string, number>;
  keys: Keys;
  /** Degrees that a bone turns during one loop of walking. */
  spin: Record<string, number>;
  /** This bone is empty from the blow on: its thing flies through the air. */
  thrown?: string;
}

/** The finished look of soldier n = 1…36 (three of each age: melee, ranged, heavy). */
export function soldierLook(n: number, cycle: Cycle = 1, team: Team = 'blue'): Look {
  const age = AGES[Math.floor((n - 1) / 3)];
  return look(age.look, age.army[(n - 1) % 3], DEFAULTS, cycle, team);
}

/** Held by the arm behind the body. */
const FAR_HOLDS: readonly Hold[] = ['bow', 'lance', 'staff'];
const WEAPON_LAYERS: Partial<Record<Hold, number>> = {
  lance: 47,
  bow: 45,
  shoulder: 44,
  throw: 44,
};

export const soldier = (n: number, cycle: Cycle = 1, team: Team = 'blue') => person(soldierLook(n, cycle, team));

/** Dressed as a soldier of some age, but somebody of their own: the people of the story. */
export const character = (age: Age, recipe: Recipe) => person(look(age.look, recipe, DEFAULTS, 1, 'blue'));

function person(c: Look): Figure {
  const mount = c.mount?.(c);
  const hold = c.hold ?? mount?.hold ?? 'swing';
  const seatedOn = mount && mount.legs !== 'walk' ? mount : undefined;
  const ammo = c.loaded && { x: c.loaded[0], y: c.loaded[1], turn: c.loaded[2] ?? 0 };
  return {
    parts: partsOf(c, hold, mount),
    bones: { ...bonesOf(c, hold, mount), ...(ammo && { ammo: { parent: 'weapon', x: ammo.x, y: ammo.y } }) },
    rest: { ...REST[hold], ...(seatedOn && { legF: -28 }), ...(ammo && { ammo: ammo.turn }), ...mount?.rest },
    keys: layKeys(seatedOn ? {} : GAITS.foot, mount && GAITS[mount.gait], HOLDS[hold], mount?.keys),
    spin: mount?.spin ?? {},
    thrown: ammo ? 'ammo' : hold === 'throw' ? 'weapon' : undefined,
  };
}

function partsOf(c: Look, hold: Hold, mount?: Mount): Record<string, Part> {
  const parts: Record<string, Part> = {
    ...mount?.parts,
    armB: { layer: 10, art: c.arms(c) },
    body: { layer: 40, art: `<g transform="scale(${c.bulk} 1)">${c.top(c)}</g>` },
    head: { layer: 50, art: c.head(c) },
    face: moody(c.faceInHat ? 62 : 55, (mood) => face(c, mood)),
    hat: { layer: 60, art: c.hat(c) },
    armF: { layer: 80, art: c.arms(c) },
  };
  const add = (name: string, layer: number, draw?: Draw) => {
    if (draw) parts[name] = { layer, art: draw(c) };
  };
  const weaponLayer = WEAPON_LAYERS[hold] ?? 70;
  add('back', 5, c.back);
  add('weapon', weaponLayer, c.weapon);
  add('shield', 46, c.shield);
  if (c.loaded) add('ammo', weaponLayer + 0.1, c.bullet);
  const legs = mount?.legs ?? 'walk';
  if (legs === 'walk') add('legB', 20, c.legs);
  if (legs !== 'none') add('legF', legs === 'ride' ? 41 : 30, c.legs);
  return parts;
}

function bonesOf(c: Look, hold: Hold, mount?: Mount): Record<string, Bone> {
  const walks = !mount || mount.legs === 'walk';
  const seat = mount?.seat ?? { bone: 'root', x: 0, y: 0, scale: 1 };
  return {
    root: { parent: null, x: 0, y: 0 },
    ...mount?.bones,
    crew: { parent: seat.bone, x: seat.x, y: seat.y, scale: seat.scale },
    body: { parent: 'crew', x: 0, y: walks ? -33 : 0 },
    back: { parent: 'body', x: -12 * c.bulk, y: -26 },
    legB: { parent: 'crew', x: 11, y: -33 },
    legF: { parent: 'crew', x: walks ? -12 : -4, y: walks ? -33 : -4 },
    head: { parent: 'body', x: 2, y: -41 },
    face: { parent: 'head', x: 0, y: 0 },
    hat: { parent: 'head', x: 0, y: 0 },
    armB: { parent: 'body', x: 15 * c.bulk, y: -33 },
    armF: { parent: 'body', x: -15 * c.bulk, y: -33 },
    weapon:
      hold === 'shoulder'
        ? { parent: 'body', x: -2, y: -46 }
        : { parent: FAR_HOLDS.includes(hold) ? 'armB' : 'armF', x: 0, y: 30 },
    shield: { parent: 'armB', x: 0, y: 26 },
  };
}

/** Size of a thing in the hand: thrown at the blow, it is gone until a new one grows at the end of the attack. */
export function held(figure: Figure, bone: string, clip: Clip, t: number): number {
  if (figure.thrown !== bone || clip !== 'attack' || t < BLOW) return 1;
  return Math.max(0, (t - 0.82) / 0.18);
}

type Matrix = readonly [number, number, number, number, number, number];
const multiply = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

/** The assembled figure as SVG: the ground line is y = 0, it looks right. `only`: some of its parts, for a portrait. */
export function draw(figure: Figure, clip: Clip = 'idle', t = 0, only?: readonly string[]): string {
  const places = new Map<string, Matrix>();
  const place = (name: string): Matrix => {
    const known = places.get(name);
    if (known) return known;
    const { parent, x, y, scale = 1 } = figure.bones[name];
    const [turn, dx, dy, sx, sy] = boneAt(figure.keys, clip, name, t);
    const spin = clip === 'move' ? (figure.spin[name] ?? 0) * t : 0;
    const angle = (((figure.rest[name] ?? 0) + turn + spin) * Math.PI) / 180;
    const size = scale * held(figure, name, clip, t);
    const [cos, sin] = [Math.cos(angle) * size, Math.sin(angle) * size];
    const own: Matrix = [cos * sx, sin * sx, -sin * sy, cos * sy, x + dx, y + dy];
    const result = parent ? multiply(place(parent), own) : own;
    places.set(name, result);
    return result;
  };
  const mood = moodAt(clip, t);
  return Object.entries(figure.parts)
    .filter(([name]) => !only || only.includes(name))
    .sort(([, a], [, b]) => a.layer - b.layer)
    .map(([name, { art, moods, bone = name }]) => {
      const matrix = place(bone).map((v) => Math.round(v * 1000) / 1000);
      return `<g transform="matrix(${matrix.join(' ')})">${(mood !== 'calm' && moods?.[mood]) || art}</g>`;
    })
    .join('');
}
