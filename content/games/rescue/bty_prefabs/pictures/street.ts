import { cake } from '@content/figures/amy';
import { barricade } from '@content/figures/gang/barricade';
import { boot, GANG } from '@content/figures/gang/kinds';
import { blob, each, ell, flat, INK, line, put, solid } from '@content/figures/paint';
import { pivoted } from '@content/figures/pivoted';
import { doorPicture, glassSide } from '@content/games/shared/shooters/door';
import { ICONS } from '@content/interface/draw/icons';
import { STREET, street } from '@content/scenery/games/street';
import type { Picture } from '@tools/build/types';

/** A gift in a soap bubble. Somebody in the gang has just washed his paws. */
const bubble =
  flat(ell(0, 0, 34), '#c9f0ff', 0.45) +
  put(ICONS.gift(), 0, 2, 0, 0.4) +
  line(ell(0, 0, 34), INK, 9) +
  line(ell(0, 0, 34), '#e6f9ff', 4.5) +
  line('M-22 -12Q-17 -24 -5 -26', '#ffffff', 6) +
  flat(ell(18, 17, 3.6), '#ffffff');

/** Seen from the van's middle: both lamps, and what they light of the road. */
const lights = each([-70, 70], (x) => {
  const beam = (half: number, length: number) =>
    flat(`M${x - 12} 34L${x - half} ${length}Q${x} ${length + 34} ${x + half} ${length}L${x + 12} 34Z`, '#fff3a8', 0.3);
  return beam(66, 236) + beam(40, 204) + flat(ell(x, 30, 34), '#fff3a8', 0.45) + flat(ell(x, 30, 17), '#fffdf0');
});

/** What the gang leaves of a cake. */
const crumbs =
  solid(blob('-74,0 -60,-14 60,-14 74,0 56,14 -56,14'), '#ffffff', { s: 5, w: 5 }) +
  flat(ell(0, -2, 46, 7), '#e6edf2') +
  solid(blob('-26,-2* -22,-16 -8,-20 2,-10 12,-14 20,-2*'), '#ffe3b0', { s: 3, w: 4 }) +
  solid(ell(32, -6, 6.5), '#ff5a6e', { s: 2, w: 4 }) +
  flat(ell(-40, -4, 3), '#ffb3c6') +
  flat(ell(-52, 2, 2.4), '#ffe3b0');

export default {
  'field/street': { svg: put(street(), STREET.w / 2, STREET.h / 2), ...STREET, scale: 1.2, alone: true, trim: false },
  'field/cake': pivoted(cake),
  'field/crumbs': pivoted(crumbs),
  ...Object.fromEntries(
    ([0, 1, 2] as const).map((damage) => [`wall/${damage}`, pivoted(barricade(damage), { scale: 1.5 })]),
  ),
  ...Object.fromEntries(GANG.map((art, i) => [`gang/${i + 1}`, pivoted(art)])),
  'gang/boot': pivoted(boot(1)),
  'car/lights': pivoted(lights),
  'door/first': doorPicture(glassSide(true)),
  'door/other': doorPicture(glassSide(false)),
  'gang/bubble': pivoted(bubble),
} satisfies Record<string, Picture>;
