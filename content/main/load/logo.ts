import { draw, soldier } from '@content/figures/Figure';
import { C } from '@content/interface/draw/colours';
import { gearOutline } from '@content/interface/draw/gears';
import { circle, clip, fill, group, picture, shape, star } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import type { Letter } from './letters';

const WIDTH = 660;
const HEIGHT = 430;
/** Lower edge of the letters, and how wide the word may be. */
const GROUND = 170;
const ROOM = 590;

const FACE = '#ffcf3a';
const LIGHT = '#ffe98c';
const LIP = '#d9760c';

interface Placed {
  outline: string;
  place: string;
}

/** The letters in a row: they grow towards the ends and lean outwards, as if somebody had jumped on the middle. */
function row(letters: Letter[], gap: number, below: number): Placed[] {
  const length = letters.reduce((sum, { width }) => sum + width, 0) + gap;
  const size = ROOM / length;
  let x = -ROOM / 2;
  return letters.map(({ width, outline }, i) => {
    if (gap && i === letters.length / 2) x += gap * size;
    const middle = x + (width * size) / 2;
    x += width * size;
    const side = middle / (ROOM / 2);
    const scale = size * (1 + 0.12 * side * side);
    const y = GROUND + 12 * side * side;
    const steps = [
      `translate(${middle.toFixed(1)} ${y.toFixed(1)})`,
      `rotate(${(side * 3).toFixed(1)})`,
      `scale(${scale.toFixed(3)})`,
      `translate(${-width / 2} ${-below})`,
    ];
    return { outline, place: steps.join(' ') };
  });
}

const layer = (letters: Placed[], colour: string, dy: number, border = 0) => {
  const look = `fill="${colour}" stroke="${colour}" stroke-width="${border}" stroke-linejoin="round"`;
  return group(
    0,
    dy,
    letters.map(({ outline, place }) => `<path transform="${place}" d="${outline}" ${look}/>`).join(''),
  );
};

/** Gold letters: ink around them, a lip below, light on the upper half. */
const word = (letters: Placed[], bold: number) =>
  layer(letters, C.ink, 13, 18) +
  layer(letters, C.ink, 0, 18) +
  layer(letters, LIP, 6, bold) +
  layer(letters, FACE, 0, bold) +
  letters
    .map(({ outline, place }) => {
      const upperHalf = fill('M-10 -100H120V-42C80 -34 40 -34 -10 -44Z', LIGHT);
      return `<g transform="${place}">${clip(outline, upperHalf)}</g>`;
    })
    .join('');

const wheel = () => {
  const outline = gearOutline(15, { tip: 182, root: 150, teeth: 12, rootWidth: 25, tipWidth: 16 });
  const rivets = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    return fill(circle(125 * Math.cos(a), 125 * Math.sin(a), 5.5), '#a8652a');
  });
  const rays = fill(star(0, 0, 130, 34, 12, -90, 0), '#fff', 'opacity=".28"');
  const wood = (ink: number) => shape(outline, '#d79a55', { ink, dx: -5, dy: -8, dark: '#a86a32' });
  return (
    fill(outline, C.ink, `transform="translate(0 9)" stroke="${C.ink}" stroke-width="14" stroke-linejoin="round"`) +
    wood(14) +
    wood(0) +
    rivets.join('') +
    shape(circle(0, 0, 104), '#58b9ff', { ink: 9, flat: true, inside: rays })
  );
};

/** The first of our people and a late one, before the wheel that carries them from age to age. */
const heroes = () =>
  group(70, 70, `<g transform="scale(-1.36 1.36)">${draw(soldier(16), 'attack', 0.2)}</g>`) +
  group(-72, 70, `<g transform="scale(1.36)">${draw(soldier(1), 'attack', 0.2)}</g>`);

interface Script {
  letters: Record<string, Letter>;
  /** How far the letters reach below their line. */
  below?: number;
  /** Makes thin letters bolder. */
  bold?: number;
}

/** The game's name under its emblem; a space may only stand in the middle. */
export function logo(name: string, { letters, below = 0, bold = 0 }: Script): Picture {
  const placed = row(
    [...name.replace(' ', '')].map((letter) => letters[letter]!),
    name.includes(' ') ? 24 : 0,
    below,
  );
  return picture(WIDTH, HEIGHT, group(0, -18, wheel()) + heroes() + word(placed, bold), { scale: 1.5, alone: true });
}
