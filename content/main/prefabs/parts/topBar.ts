import type { IconName } from '@content/interface/draw/icons';
import { box, counter, icon } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, type PartDesc, part, Widget } from '@/engine';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';

const PIECES = 10;

export interface TopCounter {
  name: string;
  icon: IconName;
  x: number;
  w: number;
}
export const PURSE: TopCounter[] = [
  { name: 'gold', icon: 'coin', x: -237, w: 208 },
  { name: 'diamond', icon: 'gem', x: 9, w: 196 },
];

/** Where nothing stands beside them. */
export const WIDE_PURSE: TopCounter[] = [
  { name: 'gold', icon: 'coin', x: -216, w: 222 },
  { name: 'diamond', icon: 'gem', x: 230, w: 222 },
];

const plate = ({ name, icon, x, w }: TopCounter): NodeDesc =>
  counter({ name, icon, x, w, plus: 'plus', names: { icon: 'icon', text: 'text' } });

/** What flies to the counter; it starts from here unless a gain comes from somewhere. */
const pieces = ({ name, icon: what, x }: TopCounter): NodeDesc =>
  box(
    name,
    { x },
    box(
      'layout',
      {},
      Array.from({ length: PIECES }, () => icon(what, { name: 'piece', size: 50, active: false })),
    ),
  );

/** What a class binds of a counter. */
export const counterPlace = (name: string) => ({
  num: at(`bar/${name}/text`, Label),
  icon: at(`bar/${name}/icon`),
  layout: at(`bar/flights/${name}/layout`),
  back: at(`bar/${name}`),
});

/** What every currency bar binds. */
export function purse() {
  const [gold, diamond] = ['gold', 'diamond'].map(counterPlace);
  return {
    goldNum: gold!.num,
    goldIcon: gold!.icon,
    goldLayout: gold!.layout,
    ndGoldBack: gold!.back,
    diamondNum: diamond!.num,
    diamondIcon: diamond!.icon,
    diamondLayout: diamond!.layout,
    ndDiamondBack: diamond!.back,
  };
}

/** The currency bar of a world. */
export const topBar = (name: string, screen: PartDesc, counters = PURSE): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    node('bar', {}, part(TopEdge, { distance: 75 }), counters.map(plate), box('flights', {}, counters.map(pieces))),
    screen,
  );
