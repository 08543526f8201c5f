import { dark } from './paint';
import type { Keys } from './poses';

/** One colour for all time lines, or one for each art cycle. */
export type Tint = string | readonly [string, string, string, string];
export type Draw = (c: Look) => string;

export const CYCLES = [1, 2, 3, 4] as const;
export type Cycle = (typeof CYCLES)[number];
export const TEAMS = { blue: '#3fa7ff', red: '#ff5a4d' } as const;
export type Team = keyof typeof TEAMS;

/** What things are made of. Each cycle has its own: the plain one, bronze and bark, slate and copper, ivory and jade. */
const MATERIALS = {
  wood: ['#c98846', '#9d6248', '#b49a78', '#dcb163'],
  steel: ['#cdd8e2', '#e9c08a', '#a9b4d0', '#f6ecd2'],
  iron: ['#7f8b98', '#a3765a', '#5f6684', '#6fa08c'],
  gold: ['#ffc933', '#f4efe0', '#ff9d45', '#7fd6a4'],
  leather: ['#a5673a', '#6f5560', '#7d6b5c', '#b98a4a'],
  bone: ['#fff0cf', '#ffe3b0', '#e9edf2', '#fff7e6'],
  rope: ['#e6c68c', '#d8b07a', '#d5d0c4', '#f2dc9c'],
  linen: ['#fff6e2', '#ffe9c4', '#eef0f4', '#fdf9ee'],
  glow: ['#6dffc0', '#ffe45e', '#ff9df0', '#a9f7ff'],
} satisfies Record<string, Tint>;

/** The people of the next cycle have other skins; robots and aliens keep to their own kind. */
const HUMAN = ['#ffd2a3', '#eeae74', '#bf7d50', '#8f5a3a'];
const TONES = {
  light: HUMAN,
  tan: [HUMAN[1], HUMAN[3], HUMAN[0], HUMAN[2]],
  brown: [HUMAN[2], HUMAN[0], HUMAN[3], HUMAN[1]],
  deep: [HUMAN[3], HUMAN[1], HUMAN[2], HUMAN[0]],
  robot: ['#c6d4e0', '#e8c79a', '#aab0cc', '#d6ecd8'],
  alien: ['#9be07a', '#ffb35c', '#c39bf0', '#7fe0cf'],
};
export type Tone = keyof typeof TONES;

export type Mouth = 'smile' | 'flat' | 'o' | 'grin' | 'gap' | 'gum' | 'none';
export type Brows = 'brave' | 'calm' | 'wow' | 'grim' | 'sly';
export type Eyes = 'dots' | 'wink' | 'shades' | 'slit' | 'screen';

/** How a weapon is held; decides the rest pose and the attack. */
export type Hold =
  'swing' | 'throw' | 'bow' | 'gun' | 'shoulder' | 'lance' | 'staff' | 'bait' | 'push' | 'crew' | 'reins';

interface Colours {
  cloth: string;
  metal: string;
  hair: string;
  hide: string;
  sleeve: string;
  trousers: string;
  shoes: string;
  /** A second colour of the beast or machine. */
  accent: string;
  /** A band at the cuffs. */
  cuff?: string;
}

interface Manners {
  top: Draw;
  arms: Draw;
  legs: Draw;
  head: Draw;
  hat: Draw;
  eyes: Eyes;
  mood: Brows;
  mouth: Mouth;
  /** The face shows on the hat: in a window, on a dial. */
  faceInHat?: boolean;
  /** A face that is not like the others. */
  face?: (c: Look, mood: Mood) => string;
  beard?: 'full' | 'goat' | Draw;
  stache?: boolean;
  /** 1 = normal width. */
  bulk: number;
  weapon?: Draw;
  /** Drawn behind everybody: wings, a wind-up key, a cape. */
  back?: Draw;
  shield?: Draw;
  hold?: Hold;
  mount?: (c: Look) => Mount;
  /** What a ranged soldier sends off, flying to the right around its middle. */
  bullet?: Draw;
  /** Where on the weapon the bullet waits until the blow: x, y, turn. */
  loaded?: readonly [number, number, number?];
}

/** All that a drawing may ask for: the soldier's colours, materials and team. */
export interface Look extends Colours, Manners, Record<keyof typeof MATERIALS, string> {
  /** The team colour. */
  t: string;
  skin: string;
  brow: string;
}

type Tints<T> = { [K in keyof T]: T[K] extends string | undefined ? Tint : T[K] };
/** What is different about a soldier; the rest comes from the age, then from the defaults. */
export type Recipe = Partial<Tints<Colours>> &
  Partial<Record<keyof typeof MATERIALS | 'brow', Tint>> &
  Partial<Manners> & { skin?: Tone };

export interface Age {
  name: string;
  look: Recipe;
  /** Melee, ranged, heavy. */
  army: readonly [Recipe, Recipe, Recipe];
}

export type Gait = 'foot' | 'beast' | 'wheels' | 'mech';

/** What the clips switch a face between; same place, same size. */
export type Mood = 'calm' | 'fight' | 'blink' | 'ko';

export interface Part {
  layer: number;
  art: string;
  /** If its name differs. */
  bone?: string;
  moods?: Record<Exclude<Mood, 'calm'>, string>;
}
export interface Bone {
  parent: string | null;
  x: number;
  y: number;
  scale?: number;
}

/** A beast or a machine: its own parts and bones, and a place for the crew. */
export interface Mount {
  gait: Gait;
  hold?: Hold;
  seat: { bone: string; x: number; y: number; scale: number };
  /** What is seen of the crew's legs. */
  legs: 'walk' | 'ride' | 'none';
  bones: Record<string, Bone>;
  parts: Record<string, Part>;
  rest?: Record<string, number>;
  /** Where it moves differently from its gait. */
  keys?: Keys;
  /** Degrees that a bone turns during one loop of walking. */
  spin?: Record<string, number>;
}

const isTints = (value: unknown): value is string[] => Array.isArray(value) && typeof value[0] === 'string';

/** Mixes age and soldier into the finished look of one cycle and team. */
export function look(age: Recipe, soldier: Recipe, defaults: Recipe, cycle: Cycle, team: Team): Look {
  const recipe = { ...MATERIALS, ...defaults, ...age, ...soldier };
  const picked = Object.fromEntries(
    Object.entries(recipe).map(([key, value]) => [key, isTints(value) ? value[cycle - 1] : value]),
  );
  return {
    brow: dark(String(picked.hair), 0.3),
    sleeve: picked.cloth,
    ...picked,
    skin: TONES[recipe.skin ?? 'light'][cycle - 1],
    t: TEAMS[team],
  } as Look;
}
