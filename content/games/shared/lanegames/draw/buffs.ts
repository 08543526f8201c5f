import { C } from '@content/interface/draw/colours';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import { circle, fill, group } from '@content/interface/draw/svg';
import { soldierFace } from '../heads';

// What a buff does, as a picture in a box of 150 × 130 around the origin: a thing, and a sign at its lower right.

const thing = (name: IconName, size = 1.2, x = -10, y = -4) => group(x, y, ICONS[name](), size);
const sign = (name: IconName, size = 0.62) => group(44, 32, ICONS[name](), size);
const trio = (name: IconName) =>
  group(-42, 12, ICONS[name](), 0.72, -10) + group(42, 12, ICONS[name](), 0.72, 10) + group(0, -8, ICONS[name](), 0.86);
const medal = (name: IconName, x: number, y: number, ground: string) =>
  fill(circle(x, y, 37), C.ink) +
  fill(circle(x, y, 32), '#fff') +
  fill(circle(x, y, 27), ground) +
  group(x, y, ICONS[name](), 0.48);

const ONCE: Record<string, () => string> = {
  army: () => thing('swords', 1.25, 0, 0),
  few: () => thing('shield', 1.2) + sign('rage'),
  behind: () => thing('flag', 1.2) + sign('fist'),
  more: () => thing('helmet', 1.2) + sign('plus'),
  double: () => group(-30, -6, ICONS.helmet(), 1) + group(30, 8, ICONS.helmet(), 1),
  boss: () => thing('crown', 1.2) + sign('fist'),
  bossLuck: () => trio('crown'),
  homeLuck: () => trio('home'),
  home: () => thing('home', 1.25) + sign('up', 0.74),
  guest: () => thing('crown', 1.2) + sign('plus'),
  clock: () => thing('clock', 1.2) + sign('fast', 0.7),
  claw: () => thing('claw', 1.2) + sign('fast', 0.7),
  skill: () => thing('star', 1.2) + sign('up', 0.7),
  skills: () =>
    medal('meteor', -42, 14, '#6a3fc0') + medal('push', 42, 14, '#4f9fd0') + medal('snow', 0, -18, '#2f79b8'),
  triple: () => trio('dice'),
};
/** Of games with dice and reels. */
export const DICE_BUFFS = Object.keys(ONCE).filter((name) => name !== 'claw');
export const buffThing = (name: string): string => ONCE[name]!();

/** A kind of soldier gets stronger; its picture changes with the age. */
export const buffSoldier = (n: number): string => group(-10, -2, soldierFace(n, 'fight'), 1.22) + sign('fist', 0.64);
