import { C } from '@content/interface/draw/colours';
import { type IconName, icon } from '@content/interface/draw/icons';
import { circle, fill, group, lighten, mix, outlined, roundRect } from '@content/interface/draw/svg';
import { type Skill, skillBlock, toy } from './blocks';

/** What a level-up buff does, as a picture: a thing, and a sign on its lower right corner. */
const sign = (name: IconName) => icon(name, 26, 24, 48);
const thing = (name: IconName, corner?: IconName) =>
  icon(name, corner ? -6 : 0, corner ? -6 : 0, corner ? 78 : 90) + (corner ? sign(corner) : '');
const medal = (skill: Skill) => group(0, 0, skillBlock(skill, 'awake', false), 1.12);

/** By id. */
export const BUFF_ICONS: Record<string, string> = {
  1: medal('meteor'),
  2: medal('rage'),
  3: group(-5, -5, toy(1, 'awake'), 0.92) + sign('plus'),
  4: thing('coins', 'up'),
  5: thing('meat', 'plus'),
  6: medal('push'),
  7: thing('clock', 'fast'),
  8: medal('meat'),
  9: thing('helmet', 'plus'),
  10: thing('shield'),
  11: medal('gold'),
  12: thing('skull', 'hourglass'),
  13: thing('sword'),
  14: thing('target'),
  15: medal('freeze'),
  16: thing('meat', 'mergeUp'),
  17: thing('home', 'heart'),
  18: thing('swords'),
  19: thing('bolt', 'target'),
};

const QUALITY = ['#aab3bd', '#76d35a', '#b45df2', '#ff9535'];
/** The window in which a buff's icon stands, by quality. */
export const buffFrame = (quality: 1 | 2 | 3 | 4) => {
  const colour = QUALITY[quality - 1]!;
  const rays = Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5;
    return `M0 0L${58 * Math.cos(a)} ${58 * Math.sin(a)}L${58 * Math.cos(a + 0.314)} ${58 * Math.sin(a + 0.314)}Z`;
  });
  return (
    outlined(roundRect(-68, -68, 136, 136, 30), mix(colour, C.ink, 0.35), 5) +
    fill(roundRect(-68, -68, 136, 129, 30), colour) +
    fill(roundRect(-55, -55, 110, 108, 20), lighten(colour, 0.72)) +
    (quality > 2 ? fill(rays.join(''), '#fff', 'opacity=".7"') : fill(circle(0, 0, 40), '#fff', 'opacity=".5"'))
  );
};
