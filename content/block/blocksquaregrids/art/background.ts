import { C } from '@content/interface/draw/colours';
import { fill, line, mix, polygon, roundRect } from '@content/interface/draw/svg';
import type { Raised } from '@content/scenery/raised';

/** Where the table ends on which the battle is fought. */
const EDGE = 618;

/** Large pale toys on the wall of the playroom. */
const toys = () => {
  const shapes = [
    polygon('40 60, 130 60, 130 150, 220 150, 220 240, 40 240', 26),
    roundRect(300, 90, 180, 90, 26),
    roundRect(560, 60, 180, 180, 26),
    roundRect(-40, 330, 90, 90, 26),
    polygon('130 330, 400 330, 400 420, 130 420', 26),
    polygon('500 320, 590 320, 590 410, 680 410, 680 500, 500 500', 26),
    roundRect(20, 520, 180, 90, 26),
    roundRect(290, 510, 90, 180, 26),
    roundRect(470, 590, 270, 90, 26),
    roundRect(60, 700, 90, 90, 26),
  ];
  return `<g transform="translate(0 ${EDGE + 60})">${fill(shapes.join(''), '#7c66d6', 'opacity=".5"')}</g>`;
};

/** A toy landscape on a table, with the wall of the playroom below it. */
export const PLAYROOM: Raised = {
  lift: 607,
  air: (colour, i) => mix(colour, i < 2 ? '#b9a2ff' : '#ffe3f4', i < 2 ? 0.42 : 0.5),
  below:
    fill(`M0 ${EDGE}H750V1500H0Z`, '#6d57c9') +
    toys() +
    fill(`M0 ${EDGE + 46}H750V${EDGE + 74}H0Z`, C.ink, 'opacity=".22"') +
    fill(`M0 ${EDGE}H750V${EDGE + 46}H0Z`, '#5b44b4') +
    fill(`M0 ${EDGE}H750V${EDGE + 36}H0Z`, '#a48bf5') +
    line(`M0 ${EDGE + 8}H750`, 6, '#cdbdff') +
    line(`M-10 ${EDGE}H760M-10 ${EDGE + 46}H760`, 5),
};
