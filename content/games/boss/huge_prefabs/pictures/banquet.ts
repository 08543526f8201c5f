import { put } from '@content/figures/paint';
import { pivoted } from '@content/figures/pivoted';
import { kingsPlate, SKY, sky, TABLE, table } from '@content/scenery/games/banquet';

const whole = (art: string, { w, h }: { w: number; h: number }, scale: number) => ({
  svg: put(art, w / 2, h / 2),
  ...{ w, h, scale, alone: true, trim: false },
});

export default {
  'field/sky': whole(sky(), SKY, 1),
  'field/table': whole(table(), TABLE, 1.25),
  'field/plate': pivoted(kingsPlate),
};
