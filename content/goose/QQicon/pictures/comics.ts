import { GOOSE_BOSSES } from '@content/figures/geese/bosses/index';
import { gooseSoldier } from '@content/figures/geese/index';
import { TEAMS } from '@content/figures/look';
import { box, ell, flat, INK, line, put, solid } from '@content/figures/paint';
import { loaf } from '@content/goose/QQventrelimgs/draw/biscuits';
import { act, balloon, exclamation, HEIGHT, panel, place, question, WIDTH } from '@content/main/story/panels';
import { GOOSE_SCENES } from '@content/scenery/geese/index';
import type { Picture } from '@tools/build/types';

const WHOLE = '8,8 592,8 592,312 8,312';
const [mum, senator, knight, captain, crossing, astronaut] = [1, 5, 7, 10, 13, 16].map((n) => gooseSoldier(n));
const [fox, , , , owner] = GOOSE_BOSSES.map((boss) => boss('red'));

/** The age to be reached, with its home behind whoever stands there. */
const scene = (age: number, ...people: string[]) =>
  panel(
    WHOLE,
    place(age, 0, WIDTH, 800, GOOSE_SCENES) +
      put(GOOSE_SCENES[age - 1]!.base(TEAMS.blue), 474, 268, 0, 0.86) +
      people.join(''),
  );
const thought = (x: number, y: number, tail: string, inside: string) => balloon(x, y, 54, 36, tail, inside);

/** Somebody has crossed out a goose; somebody else has bitten it. */
const sign = put(
  solid(box(-5, -84, 10, 86, 2), '#c98846', { s: 0 }) +
    solid(box(-46, -158, 92, 78, 8), '#fffaf0', { s: 0 }) +
    line(ell(0, -119, 28), '#e0483c', 8) +
    line('M-19 -138L19 -100', '#e0483c', 8) +
    line('M-10 -104V-122C-10 -138 8 -138 8 -126L18 -124', INK, 6) +
    flat(ell(46, -84, 15), '#9fcf6a'),
  300,
  284,
);

const pictures = [
  scene(
    2,
    act(mum!, { x: 110, size: 1.15, clip: 'move', t: 0.2 }),
    act(senator!, { x: 300, size: 1.1, back: true, armed: true }),
    thought(196, 66, '206,92 190,126 226,98', put(loaf(), 0, 0, 0, 0.72)),
  ),
  scene(
    3,
    act(knight!, { x: 330, size: 1.1, back: true, armed: true }),
    act(fox!, { x: 130, size: 0.56, clip: 'idle' }),
    thought(262, 62, '272,90 300,120 294,86', question),
  ),
  scene(
    4,
    act(fox!, { x: 120, size: 0.56, clip: 'attack', t: 0.5 }),
    act(captain!, { x: 320, size: 1.15, back: true, armed: true, clip: 'attack', t: 0.3 }),
    thought(236, 60, '246,88 274,120 270,84', exclamation),
  ),
  scene(
    5,
    sign,
    act(captain!, { x: 150, size: 1.15 }),
    act(crossing!, { x: 410, size: 1.05, back: true, armed: true }),
    thought(214, 62, '204,90 180,122 228,92', question),
  ),
  scene(
    6,
    act(owner!, { x: 470, size: 0.6, back: true, clip: 'move', t: 0.3 }),
    act(astronaut!, { x: 110, size: 1.1, back: true, clip: 'move', t: 0.6 }),
    act(mum!, { x: 240, size: 1.1, back: true, clip: 'move', t: 0.1 }),
    thought(176, 58, '186,86 212,116 208,82', exclamation),
  ),
];

/** What each mission is about. */
export default Object.fromEntries(
  pictures.map((svg, i): [string, Picture] => [
    `story/comic${i + 1}`,
    { svg, w: WIDTH, h: HEIGHT, scale: 1.3, alone: true },
  ]),
);
