import { clockwork } from './ages/clockwork';
import { stone } from './ages/stone';
import { ogre } from './bosses/ogre';
import { boundsOf } from './bounds';
import { character, draw, type Figure } from './Figure';
import type { Draw } from './look';
import { blob, cog, cord, each, ell, INK, line, poly, put, solid } from './paint';
import { ear } from './wardrobe';

const [clubber, thrower, rider] = stone.army;
const gentleman = clockwork.army[1];

const glasses = (r: number) =>
  line(`${ell(8, -28, r)}${ell(30, -28, r - 1)}M${8 + r} -29H${31 - r}M${8 - r} -30L-24 -33`, INK, 3.5) +
  line(`M${4} ${-31 - r / 3}L1 -28M26 ${-31 - r / 3}L23 -28`, '#fff', 3, 0.8);

const chiefsCrown: Draw = (c) =>
  [-30, -12, 8, 28]
    .map((x, i) =>
      put(solid(poly('-9,8 -7,-20 0,-40 7,-20 9,8'), c.bone, { s: 4, w: 4.5 }), x, -70 - (i % 3 ? 8 : 0), -30 + 18 * i),
    )
    .join('') + clubber.hat!(c);

/** Two plaits, and the first gear of the world for a hair slide. */
const gearHair: Draw = (c) =>
  each([10, 0, -11, -23], (y, i) => solid(ell(-44 - i * 1.5, y, 11 - (3 - i) * 0.8, 9), c.hair, { s: 3, w: 4.5 })) +
  cord('M-56 -32L-38 -30', c.t, 6) +
  ear(c) +
  solid(
    blob('-24,-14* -37,-22 -39,-48 -22,-70 6,-77 32,-67 41,-46 39,-34* 30,-46 20,-52* 8,-44 -8,-46* -12,-36 -19,-28'),
    c.hair,
    { hl: [-4, -66, 8, 4, -12] },
  ) +
  put(solid(cog(8, 17, 5), c.gold, { s: 3, w: 4.5 }) + solid(ell(0, 0, 5), c.t, { s: 0, w: 3.5 }), -24, -60);

const grandmothersBun: Draw = (c) => thrower.hat!(c) + glasses(10);
const professorsPipe: Draw = (c) => gentleman.hat!(c) + glasses(11);

/** The people of the story, by their number there. */
export const PEOPLE: readonly Figure[] = [
  character(stone, { ...clubber, hat: chiefsCrown, bulk: 1.35, hair: '#e07b33', mood: 'grim' }),
  character(stone, {
    ...thrower,
    hat: gearHair,
    hair: '#5a3a2a',
    cloth: '#9fd07a',
    skin: 'tan',
    hold: 'swing',
    mouth: 'grin',
  }),
  character(stone, {
    ...rider,
    mount: undefined,
    hold: 'swing',
    skin: 'light',
    hat: grandmothersBun,
    hair: '#e4e1ea',
    mood: 'calm',
    cloth: '#c98ad0',
    mouth: 'smile',
  }),
  character(clockwork, {
    ...gentleman,
    hat: professorsPipe,
    hair: '#f1eee6',
    beard: 'full',
    mood: 'wow',
    hold: 'swing',
  }),
];
const WIDTH = 350;
const HEIGHT = 240;

/** From the belt up, looking right; the lower edge is meant to stand on something. */
export function bust(figure: Figure, waist: number, largest: number): string {
  const without = ['weapon', 'shield', 'ammo'];
  const parts = Object.keys(figure.parts).filter((name) => !without.includes(name));
  const art = draw(figure, 'idle', 0, parts);
  const scale = Math.min(largest, HEIGHT / (-boundsOf(art).y - waist));
  return put(art, WIDTH / 2, HEIGHT + waist * scale, 0, scale);
}

/** As pictures of one size. */
export const portraits = (busts: string[]) =>
  busts.map((svg) => ({ svg, w: WIDTH, h: HEIGHT, scale: 1.5, page: 'story' }));

export const CAST = portraits([...PEOPLE.map((person) => bust(person, 40, 1.65)), bust(ogre('red'), 180, 0.72)]);
