import type { Picture } from '@tools/build/types';
import { C } from '../draw/colours';
import {
  confetti,
  critStar,
  dust,
  ghost,
  glow,
  groundShadow,
  hand,
  hitStar,
  parachute,
  puff,
  rays,
  teamDisc,
} from '../draw/effects';
import { greatGear } from '../draw/greatGear';
import { group, picture } from '../draw/svg';
import { onPages } from '../pages';

const battle: Record<string, Picture> = {
  'effect/hit': picture(66, 66, hitStar()),
  'effect/crit': picture(92, 92, critStar()),
  'effect/dust': picture(46, 28, dust()),
  'effect/puff': picture(26, 26, puff()),
  'effect/ghost': picture(48, 66, group(0, 6, ghost())),
  'effect/disc-own': picture(78, 24, teamDisc('own')),
  'effect/disc-foe': picture(78, 24, teamDisc('foe')),
  // The soldier's shoulders are the picture's middle.
  'effect/parachute': picture(116, 236, parachute()),
};
for (const made of Object.values(battle)) made.page = 'battle';

const pictures: Record<string, Picture> = {
  ...battle,
  'effect/shadow': picture(78, 18, groundShadow()),
  'effect/rays': picture(360, 360, rays(180, 12), { scale: 1 }),
  'effect/glow': picture(256, 256, glow(128, '#ffe9a0'), { scale: 1 }),
  'effect/hand': picture(220, 280, hand(), { scale: 1.5 }),
  'home/gear': picture(470, 470, greatGear(), { scale: 1.25, alone: true }),
  /** Its tint is its colour. */
  'confetti/white': picture(18, 13, confetti(C.white)),
};

export default onPages(pictures);
