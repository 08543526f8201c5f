import { put } from '@content/figures/paint';
import { openEye, soldierFace } from '@content/games/shared/lanegames/heads';
import { C } from '@content/interface/draw/colours';
import { ICONS } from '@content/interface/draw/icons';
import { circle, clip, fill, group, lighten, line, mix, roundRect, shape, star } from '@content/interface/draw/svg';
import { SCENES } from '@content/scenery/scenes';

// The sides of a die are beds, seen from above, in boxes of 100 × 100 around the origin.

export type Sleeper = 1 | 2 | 3 | 4 | 5 | 6;
export const SLEEPERS: readonly Sleeper[] = [1, 2, 3, 4, 5, 6];

/** Mattress and blanket: by them a player knows a side before anything else. */
const SHEETS: Record<Sleeper, readonly [string, string]> = {
  1: ['#ffe9a8', '#f2a23a'],
  2: ['#d3f2b4', '#5fb545'],
  3: ['#ffd0b5', '#e8704a'],
  4: ['#c4e8ff', '#3f9be0'],
  5: ['#e6cdff', '#8d55d8'],
  6: ['#7c86e6', '#4450b4'],
};

const FRAME = roundRect(-42, -42, 84, 84, 15);
const PILLOW =
  'M-27 -35Q-33 -39 -31 -30Q-33 -18 -31 -7Q-33 1 -27 -1Q0 2 27 -1Q33 1 31 -7Q33 -18 31 -30Q33 -39 27 -35Q0 -32 -27 -35Z';

/** Size of a head on its pillow. */
const ASLEEP = 0.66;

const blanket = (colour: string, y: number, tilt = 0) => {
  const edge = `M-50 ${y + tilt}Q-20 ${y - 5} 0 ${y}T50 ${y - tilt}`;
  return (
    fill(`${edge}V50H-50Z`, colour) +
    line(`M-24 ${y + 9}V50M0 ${y + 8}V50M24 ${y + 7}V50M-50 ${y + 23}H50`, 3, lighten(colour, 0.3)) +
    line(edge, 11, C.ink) +
    line(edge, 6.5, '#fffaf0')
  );
};

const home = (age: number, awake: boolean) =>
  group(0, 34, put(SCENES[Math.min(age, 5)]!.base(C.own), 0, 0, 0, 0.27)) +
  (awake && age < 6 ? group(27, -20, ICONS.up(), 0.44) : '');

const crown = (awake: boolean) => group(0, awake ? -4 : -2, ICONS.crown(), awake ? 0.78 : 0.66, awake ? 0 : -10);

const magicStar = (awake: boolean) => {
  const face = awake
    ? fill(circle(-8, 0, 4.6, 6) + circle(8, 0, 4.6, 6), C.ink) +
      fill(circle(-9.4, -2.4, 1.8) + circle(6.6, -2.4, 1.8), '#fff') +
      fill('M-7 9Q0 20 7 9Z', '#7a2b22', `stroke="${C.ink}" stroke-width="3" stroke-linejoin="round"`)
    : line('M-13 1Q-8 6 -4 1M4 1Q8 6 13 1', 3.6) + line('M-3 11Q0 13 3 11', 3);
  return group(
    0,
    awake ? -2 : -6,
    shape(star(0, 2, 36, 20, 5, -90, 9), C.gold, { ink: 5.5, dx: -4, dy: -4, dark: C.goldDark }) +
      fill(circle(-15, 9, 4.5, 3) + circle(15, 9, 4.5, 3), '#ff8a5c', 'opacity=".6"') +
      face,
    1,
    awake ? 0 : 8,
  );
};

/** Asleep under the blanket; awake it lies at the foot. */
export function bed(sleeper: Sleeper, age: number, awake: boolean): string {
  const [sheet, cover] = SHEETS[sleeper];
  const who =
    sleeper < 4
      ? group(
          0,
          awake ? -4 : -8,
          soldierFace(3 * (age - 1) + sleeper, awake ? 'fight' : 'blink'),
          awake ? 0.76 : ASLEEP,
        )
      : sleeper === 4
        ? home(age, awake)
        : sleeper === 5
          ? crown(awake)
          : magicStar(awake);
  const pillow = sleeper === 4 ? '' : fill(PILLOW, '#fffdf6') + line(PILLOW, 3.5, mix(sheet, C.ink, 0.3));
  const rays = awake ? fill(rayWedges(), '#fff', 'opacity=".75"') : '';
  return (
    fill(FRAME, sheet) +
    clip(FRAME, rays + pillow + who + blanket(cover, awake ? 33 : 21, awake ? 3 : 0)) +
    line(FRAME, 5)
  );
}

/** A sleeping soldier looks whether it is time. */
export const peek = (sleeper: number, age: number): string => group(0, -8, openEye(3 * (age - 1) + sleeper), ASLEEP);

const rayWedges = () =>
  Array.from({ length: 9 }, (_, i) => {
    const a = (i * Math.PI * 2) / 9;
    const at = (angle: number) => `${(70 * Math.cos(angle)).toFixed(1)} ${(70 * Math.sin(angle) - 4).toFixed(1)}`;
    return `M0 -4L${at(a)}L${at(a + 0.34)}Z`;
  }).join('');

/** Tossed about in there. */
export const dizzy = (sleeper: Sleeper, age: number): string => {
  const [sheet, cover] = SHEETS[sleeper];
  const who =
    sleeper < 4
      ? group(0, 0, soldierFace(3 * (age - 1) + sleeper, 'ko'), 0.74)
      : sleeper === 4
        ? home(age, false)
        : sleeper === 5
          ? crown(false)
          : magicStar(false);
  return fill(FRAME, sheet) + clip(FRAME, who + fill('M-50 34L50 20V50H-50Z', cover)) + line(FRAME, 5);
};
