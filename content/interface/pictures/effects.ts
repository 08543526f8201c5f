import type { Picture } from '@tools/build/types';
import { C } from '../draw/colours';
import {
  cloud,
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
  skillMedal,
  spark,
  tapRing,
  teamDisc,
} from '../draw/effects';
import { greatGear } from '../draw/greatGear';
import { circle, fill, group, picture } from '../draw/svg';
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
  'effect/spark': picture(28, 28, spark()),
  'effect/tap': picture(78, 78, tapRing()),
  'effect/rays': picture(360, 360, rays(180, 12), { scale: 1 }),
  'effect/glow': picture(256, 256, glow(128, '#ffe9a0'), { scale: 1 }),
  'effect/hand': picture(220, 280, hand(), { scale: 1.5 }),
  'effect/cloud': picture(170, 76, group(5, 8, cloud()), { scale: 1 }),
  'effect/disc': picture(64, 64, fill(circle(0, 0, 32), '#fff')),
  'home/gear': picture(470, 470, greatGear(), { scale: 1.25, alone: true }),
  'medal/skill': picture(100, 100, skillMedal('#4d6f9a')),
  'medal/ready': picture(100, 100, skillMedal(C.purpleDark)),
  'medal/off': picture(100, 100, skillMedal('#8b8276', '#75868f', '#a9b6c0')),
};
for (const [name, colour] of Object.entries({
  gold: C.gold,
  blue: C.own,
  red: C.foe,
  green: C.green,
  purple: C.purple,
  white: C.white,
})) {
  pictures[`confetti/${name}`] = picture(18, 13, confetti(colour));
}

export default onPages(pictures);
