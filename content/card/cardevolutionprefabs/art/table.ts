import { C } from '@content/interface/draw/colours';
import {
  circle,
  clip,
  fill,
  group,
  lighten,
  line,
  mix,
  outlined,
  polygon,
  roundRect,
  star,
} from '@content/interface/draw/svg';
import type { Raised } from '@content/scenery/raised';
import { footOf, HAND, HOUSE, LEAF, type Leaning, LOOSE } from '../sizes';

const FELT = '#1f8468';
const FELT_DARK = '#16695a';
const BACK = { face: '#f0843a', lip: '#c2541c', light: '#ffb877' };
/** Where the path ends and the table begins. */
const EDGE = 1042;

const suits = () =>
  Array.from({ length: 24 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    const [x, y] = [40 + column * 126 + (row % 2) * 62, EDGE + 86 + row * 92];
    return i % 2
      ? star(x, y, 20, 9, 5)
      : polygon(
          [
            [x, y - 22],
            [x + 15, y],
            [x, y + 22],
            [x - 15, y],
          ],
          4,
        );
  }).join('');

/** The landscape stands on a card table in the last light of the day. */
export const CARD_TABLE: Raised = {
  lift: 174,
  air: (colour, i) => mix(colour, ['#ff9a62', '#ffc987', '#fff3cf'][i]!, [0.94, 0.9, 0.7][i]!),
  below:
    fill(`M0 ${EDGE}H750V1500H0Z`, FELT) +
    fill(suits(), FELT_DARK, 'opacity=".45"') +
    fill(`M0 ${EDGE}H750V${EDGE + 34}H0Z`, BACK.lip) +
    fill(`M0 ${EDGE}H750V${EDGE + 25}H0Z`, BACK.face) +
    line(`M0 ${EDGE + 7}H750`, 5, BACK.light) +
    line(`M-10 ${EDGE}H760M-10 ${EDGE + 34}H760`, 5),
};

// ---- the house of cards, far away between the bases

const PALE = { face: '#fff0da', back: '#f9cfa0', line: '#d79a66', dark: '#f3c18f' };
const DEPTH = [34, -13] as const;

/** A card that leans to the right (1) or to the left (-1); its foot is the origin. */
function leaning(way: 1 | -1, seed: number): string {
  const top = [way * 52, -116] as const;
  const d = `M0 0L${top[0]} ${top[1]}l${DEPTH[0]} ${DEPTH[1]}L${DEPTH[0]} ${DEPTH[1]}Z`;
  const colour = way > 0 ? PALE.face : PALE.back;
  const mark = group(
    top[0] / 2 + DEPTH[0] / 2,
    top[1] / 2 + DEPTH[1] / 2,
    seed % 2 ? fill(star(0, 0, 13, 6, 5), PALE.dark) : fill(polygon('0 -14, 9 0, 0 14, -9 0', 2), PALE.dark),
  );
  return fill(d, colour) + mark + line(d, 5, PALE.line);
}
const flat = (w: number) => {
  const d = `M0 0H${w}l${DEPTH[0]} ${DEPTH[1]}H${DEPTH[0]}Z`;
  return fill(d, lighten(PALE.face, 0.4)) + line(d, 5, PALE.line);
};

const leaf = ({ storey, pair, way }: Leaning) => leaning(way, storey + pair + (way > 0 ? 0 : 1));
const isLoose = (card: Leaning) =>
  LOOSE.some(({ storey, pair, way }) => storey === card.storey && pair === card.pair && way === card.way);

/** Storeys from the ground up, each one card shorter, without the loose cards; its foot is the origin. */
export function houseOfCards(): string {
  const { storeys, step } = HOUSE;
  return Array.from({ length: storeys }, (_, storey) => {
    const count = storeys - storey;
    const cards = Array.from({ length: count }, (_, pair) => ([1, -1] as const).map((way) => ({ storey, pair, way })))
      .flat()
      .filter((card) => !isLoose(card))
      .map((card) => group(footOf(card).x, -footOf(card).y, leaf(card)));
    const { x, y } = footOf({ storey, pair: 0, way: 1 });
    const roof = count > 1 ? group(x + step / 2 - 12, -y - 117, flat((count - 1) * step + 24)) : '';
    return cards.join('') + roof;
  }).join('');
}
/** A card that falls out of the house. */
export function looseCard(card: Leaning): string {
  const { x, y } = LEAF.middle(card.way);
  return group(-x, y, leaf(card));
}

// ---- the hand of cards below the lane

/** Card that buys a soldier: its picture is put on the light field, its price on the plate. */
export function soldierCard(type: 1 | 2 | 3): string {
  const { w, h } = HAND;
  const [x, y] = [-w / 2, -h / 2];
  const field = roundRect(x + 13, y + 13, w - 26, h - 74, 17);
  const sky = ['#ffe9a8', '#cdeeff', '#ffd2c2'][type - 1]!;
  const rays = Array.from({ length: 10 }, (_, i) => {
    const a = (i * Math.PI) / 5;
    const at = (angle: number) => `${180 * Math.cos(angle)} ${-25 + 180 * Math.sin(angle)}`;
    return `M0 -25L${at(a)}L${at(a + Math.PI / 10)}Z`;
  });
  return (
    outlined(roundRect(x, y, w, h, 26), BACK.lip, 5) +
    fill(roundRect(x, y, w, h - 9, 26), '#fffaf0') +
    fill(field, sky) +
    clip(
      field,
      fill(rays.join(''), '#fff', 'opacity=".5"') + fill(circle(0, y + h - 60, 96, 26), mix(sky, C.ink, 0.13)),
    ) +
    line(field, 4, mix(sky, C.ink, 0.35)) +
    line(`M${x + 28} ${y + 5.5}H${-x - 28}`, 4, '#fff')
  );
}
/** The place of a card that is still to come: stitched into the felt. */
export function emptyPlace(): string {
  const { w, h } = HAND;
  const edge = roundRect(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, 22);
  return fill(edge, FELT_DARK) + line(edge, 5, '#5fbd9f', 'stroke-dasharray="17 13" opacity=".7"');
}
/** Lies over a card that costs more than there is. */
export const shadow = () => fill(roundRect(-HAND.w / 2, -HAND.h / 2, HAND.w, HAND.h, 26), '#3c1a10', 'opacity=".52"');
/** Light behind a card that can be played. */
export const playable = () =>
  fill(roundRect(-HAND.w / 2 - 11, -HAND.h / 2 - 11, HAND.w + 22, HAND.h + 22, 35), '#ffe14a') +
  fill(roundRect(-HAND.w / 2 - 7, -HAND.h / 2 - 7, HAND.w + 14, HAND.h + 14, 31), '#fff7c2');

/** The edge of the table; its lower part stretches. */
export const felt = () =>
  fill('M-20 -40H20V40H-20Z', FELT) +
  fill('M-20 -40H20V-35H-20Z', C.ink) +
  fill('M-20 -35H20V-10H-20Z', BACK.face) +
  fill('M-20 -16H20V-10H-20Z', BACK.lip) +
  line('M-24 -29H24', 5, BACK.light) +
  fill('M-20 -10H20V-5H-20Z', C.ink);
