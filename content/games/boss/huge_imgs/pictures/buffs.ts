import { choiceBoards } from '@content/games/shared/smallgames/draw/choiceBoard';
import { C } from '@content/interface/draw/colours';
import { critStar } from '@content/interface/draw/effects';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import { fill, group, line, picture, shape } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

// What the three-card page shows. The picture tells what a gift does.

const icon = (name: IconName, x = 0, y = 0, size = 1, turn = 0) => group(x, y, ICONS[name](), size, turn);
const plus = group(
  34,
  30,
  shape('M-7 -22H7V-7H22V7H7V22H-7V7H-22V-7H-7Z', C.green, { ink: 5, dark: C.greenDark, dx: -2, dy: -3 }),
);
const drop = (x: number, y: number, size = 1) =>
  group(
    x,
    y,
    shape('M0 -20C12 -4 16 4 16 12C16 22 8 28 0 28C-8 28 -16 22 -16 12C-16 4 -12 -4 0 -20Z', C.foe, {
      ink: 5,
      dx: -4,
      dy: -3,
    }),
    size,
  );
const shot = (x: number, y: number) =>
  group(
    x,
    y,
    shape('M-11 34V-8C-11 -24 -4 -34 0 -40C4 -34 11 -24 11 -8V34Z', C.gold, {
      ink: 5.5,
      dark: C.goldDark,
      dx: -4,
      dy: 0,
    }) + line('M-9 18H9', 4.5),
  );
const fang = 'M-22 -6L-15 18L-8 -6ZM8 -6L15 18L22 -6Z';
const all = icon('flag', 34, 28, 0.56);

const BUFFS: Record<string, string> = {
  hp: icon('heart', -4, -2, 1.1) + plus,
  heal: icon('potionRed', 0, 0, 1.15),
  steal: icon('heart', 0, 0, 1.15) + fill(fang, '#fff', `stroke="${C.ink}" stroke-width="4.5" stroke-linejoin="round"`),
  drink: icon('heart', -10, -12, 0.9) + drop(30, 16) + drop(4, 34, 0.7),
  guard: icon('shield', 0, 0, 1.15),
  dodge: icon('wave', 0, 0, 1.15),
  regrow: icon('heart', -8, -6, 1) + icon('clock', 30, 26, 0.6),
  attack: icon('sword', 0, 0, 1.15),
  attackAll: icon('swords', -4, -4, 1.05) + all,
  speed: icon('bolt', 0, 0, 1.15),
  speedAll: icon('bolt', -8, -4, 1.05) + all,
  crit: group(0, 0, critStar(), 1.15) + icon('target', 0, 0, 0.62),
  critAll: group(-6, -4, critStar(), 1.05) + icon('target', -6, -4, 0.56) + all,
  critPower: group(0, 0, critStar(), 1.15) + icon('fist', 0, 0, 0.66),
  critPowerAll: group(-6, -4, critStar(), 1.05) + icon('fist', -6, -4, 0.6) + all,
  bullets: shot(-32, 10) + shot(32, 10) + shot(0, -6),
};

export default {
  ...choiceBoards((_, stars) => `buffIcon/buffBoard/${stars}`),
  ...Object.fromEntries(Object.entries(BUFFS).map(([name, art]) => [`buffIcon/${name}`, picture(124, 124, art)])),
} satisfies Record<string, Picture>;
