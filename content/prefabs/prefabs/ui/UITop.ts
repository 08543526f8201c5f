import { at, Label, type NodeDesc, node, part, prefab, Widget } from '@/engine';
import { UITop } from '@/worlds/main/screens/UITop';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import type { IconName } from '../../../interface/draw/icons';
import { box, counter, icon } from '../../../interface/kit';

const PIECES = 10;

interface Counter {
  icon: IconName;
  x: number;
  w: number;
}
const COUNTERS = {
  gold: { icon: 'coin', x: -237, w: 208 },
  diamond: { icon: 'gem', x: 9, w: 196 },
  ad: { icon: 'ticket', x: 248, w: 186 },
} satisfies Record<string, Counter>;
const counters = Object.entries(COUNTERS);

const plate = ([name, { icon, x, w }]: [string, Counter]): NodeDesc =>
  counter({ name, icon, x, w, plus: 'plus', names: { icon: 'icon', text: 'text' } });

/** What flies to the counter; it starts from here unless a gain comes from somewhere. */
const pieces = ([name, { icon: what, x }]: [string, Counter]): NodeDesc =>
  box(
    name,
    { x },
    box(
      'layout',
      {},
      Array.from({ length: PIECES }, () => icon(what, { name: 'piece', size: 50, active: false })),
    ),
  );

const place = (name: string) => ({
  num: at(`bar/${name}/text`, Label),
  icon: at(`bar/${name}/icon`),
  layout: at(`bar/flights/${name}/layout`),
  back: at(`bar/${name}`),
});
const [gold, diamond, ad] = ['gold', 'diamond', 'ad'].map(place);

export default prefab(() =>
  node(
    'UITop',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    node('bar', {}, part(TopEdge, { distance: 75 }), counters.map(plate), box('flights', {}, counters.map(pieces))),
    part(UITop, {
      goldNum: gold!.num,
      goldIcon: gold!.icon,
      goldLayout: gold!.layout,
      ndGoldBack: gold!.back,
      diamondNum: diamond!.num,
      diamondIcon: diamond!.icon,
      diamondLayout: diamond!.layout,
      ndDiamondBack: diamond!.back,
      AdNum: ad!.num,
      AdIcon: ad!.icon,
      AdLayout: ad!.layout,
      ndAdBack: ad!.back,
    }),
  ),
);
