import { BOSSES } from '@content/figures/bosses';
import { draw } from '@content/figures/Figure';
import { cardFrame } from '@content/interface/draw/cards';
import { C } from '@content/interface/draw/colours';
import { greatGear } from '@content/interface/draw/greatGear';
import {
  circle,
  clip,
  fill,
  glint,
  group,
  line,
  mix,
  outlined,
  picture,
  roundRect,
  shape,
} from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

// The worlds as they stand in the list: words on the left, a button on the right, the view between them.

const W = 680;
const H = 190;
const BORDER = roundRect(-W / 2, -H / 2, W, H, 30);

const hill = (y: number, colour: string) =>
  fill(`M${-W / 2} ${y}C-180 ${y - 46} -40 ${y + 26} 120 ${y - 14}S290 ${y - 34} 360 ${y + 6}V120H-360Z`, colour);
const place = (sky: string, view: string): Picture =>
  picture(
    W + 14,
    H + 34,
    outlined(roundRect(-W / 2, -H / 2 + 9, W, H, 30), mix(sky, C.ink, 0.4)) +
      fill(BORDER, sky) +
      clip(BORDER, view) +
      line(BORDER, 5),
    { grey: true, page: 'worlds' },
  );

const block = (x: number, y: number, size: number, colour: string, turn: number, face = true) => {
  const side = roundRect(-size / 2, -size / 2, size, size, size * 0.2);
  const eyes = fill(
    circle(-size * 0.17, -size * 0.06, size * 0.07) + circle(size * 0.2, -size * 0.06, size * 0.07),
    C.ink,
  );
  const smile = line(`M${-size * 0.09} ${size * 0.14}Q${size * 0.02} ${size * 0.25} ${size * 0.13} ${size * 0.14}`, 4);
  return group(
    x,
    y,
    shape(side, colour, { ink: 5, dx: -5, dy: -6 }) + (face ? eyes + smile : '') + glint(-size * 0.27, -size * 0.29, 4),
    1,
    turn,
  );
};

const card = (quality: Parameters<typeof cardFrame>[0], x: number, y: number, turn: number) =>
  group(x, y, cardFrame(quality), 0.76, turn);

const around = (room: number) => roundRect(-W / 2 - room, -H / 2 - room, W + 2 * room, H + 9 + 2 * room, 30 + room);

export default {
  'world/1': place('#a5e2ff', hill(20, '#c9ecb6') + group(74, 66, greatGear(), 0.52) + hill(78, C.grass)),
  'world/2': place(
    '#c3b4ff',
    hill(40, '#ad9af5') +
      block(22, 44, 92, C.gold, 0) +
      block(113, 46, 88, C.own, 0, false) +
      block(-69, 50, 84, C.foe, 0, false) +
      block(78, -46, 88, C.green, -6) +
      block(-4, -34, 62, C.purple, 9, false) +
      hill(102, '#8a73e8'),
  ),
  'world/3': place(
    '#ffd6a0',
    hill(30, '#ffc27c') +
      card('common', -68, 46, -19) +
      card('rare', -8, 30, -6) +
      card('epic', 54, 31, 7) +
      card('legendary', 114, 49, 20),
  ),
  'world/4': place(
    '#b4f0e4',
    hill(24, '#9fe0b4') +
      fill(circle(80, 84, 190, 34), '#5fc4e8') +
      group(76, 92, draw(BOSSES[7]!('blue')), 0.365) +
      hill(106, C.grass),
  ),
  'world/here': picture(W + 40, H + 44, line(around(9), 15) + line(around(7), 10, C.gold), {
    scale: 1.5,
    page: 'worlds',
  }),
} satisfies Record<string, Picture>;
