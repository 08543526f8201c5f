import { soldier } from '@content/figures/Figure';
import { soldierHead } from '@content/figures/portrait';
import { C } from '@content/interface/draw/colours';
import { gearBody } from '@content/interface/draw/gears';
import { type IconName, icon } from '@content/interface/draw/icons';
import { circle, fill, group, picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

export const KINDS = ['melee', 'ranged', 'heavy'] as const;
/** What a card can raise; the sign stands in the corner. */
export const SIGNS = { power: 'sword', crit: 'target', energy: 'bolt' } as const satisfies Record<string, IconName>;

const SIZE = 150;
const SCALE = 1.25;

const corner = (sign: IconName) =>
  group(44, 40, fill(circle(0, 0, 32), C.ink) + fill(circle(0, 0, 27), C.paper) + icon(sign, 0, 0, 46));
const boost = (art: string, sign?: IconName): Picture =>
  picture(SIZE, SIZE, art + (sign ? corner(sign) : ''), { scale: SCALE });

/**
 * Pictures of the cards: "melee-power-1" is the club of the Stone Age, "all-…" is for everybody, and tools have their own.
 */
export function boostImages(): Record<string, Picture> {
  const pictures: Record<string, Picture> = {
    'all-double': boost(group(-26, 6, gearBody('gold'), 0.78) + group(34, -12, gearBody('wood'), 0.78, 22.5)),
    freeze: boost(icon('snow', 0, 0, 118), 'clock'),
    meteor: boost(icon('meteor', 0, 0, 118), 'up'),
    morale: boost(icon('rage', 0, 0, 112), 'clock'),
    exp: boost(icon('star', 0, 0, 122), 'up'),
  };
  for (const [name, sign] of Object.entries(SIGNS))
    pictures[`all-${name}`] = boost(group(-6, -6, gearBody('gold'), 1.05), sign);
  for (let age = 1; age <= 6; age++) {
    KINDS.forEach((kind, i) => {
      const head = (x: number, y: number, size: number) =>
        group(x - size / 2, y - size / 2, soldierHead(soldier(3 * (age - 1) + i + 1), '').svg, size / 100);
      for (const [name, sign] of Object.entries(SIGNS))
        pictures[`${kind}-${name}-${age}`] = boost(head(-8, -8, 124), sign);
      pictures[`${kind}-double-${age}`] = boost(head(-28, -20, 88) + head(28, 22, 94));
    });
  }
  return pictures;
}
