import { ORES, type OreName, TOP, toPoints } from '@content/games/dig/DigEvolutionImgs/ores';
import { box, button, hand, icon, inLine, stretched, text } from '@content/interface/kit';
import {
  at,
  type Item,
  Label,
  type NodeDesc,
  node,
  PolygonCollider,
  part,
  prefabRef,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import { DigEvolutionDigItem } from '@/games/dig/DigEvolutionDigItem';
import { DigEvolutionGameDownInfoCtrl } from '@/games/dig/DigEvolutionGameDownInfoCtrl';
import { earth } from './earth';
import { arm, imgs } from './mole';

/** Below the window's upper edge. */
const SURFACE = 162;
const TITLES = 57;
const FORMULA = 189;
const ROWS = 287;
const ROOM = 381;
const HINGE = 481;

const NAMES = Object.keys(ORES) as OreName[];
const hangs = (top: number) => part(Widget, { top });
const prefabOf = (name: string) => prefabRef('DigEvolutionPrefabs', `item/${name}`);

/** The winch, and who turns it. */
const room = (): NodeDesc =>
  node(
    'room',
    {},
    node('walls', {}, part(Sprite, { frame: imgs('mine/room') })),
    node(
      'humanSpine',
      { x: -78, y: -84, scale: 0.86 },
      part(Skeleton, { data: skel('DigEvolutionImgs', 'miner'), autoplay: 'idle' }),
    ),
  );

/** A dark plate with a sign and a number; as high as `h`, so that both hang level. */
const title = (name: string, sign: Parameters<typeof icon>[0], x: number, w: number, h: number): NodeDesc =>
  node(
    name,
    { x, w, h },
    hangs(TITLES - (h - 60) / 2),
    stretched('plate/counter', { name: 'plate', w, h: 60 }),
    icon(sign, { size: 60, x: -w / 2 + 12 }),
    text({ name: 'number', text: '0', size: 30, x: 18, w: w - 70, digits: true }),
  );

const TERMS = {
  baseNumLabel: [46, 0xffffff],
  blueNumLabel: [38, 0x8fd0ff],
  redNumLabel: [38, 0xff9a92],
  purpleMultipleNumLabel: [38, 0xd9b5ff],
  purpleDevisionNumLabel: [38, 0xcfc6d8],
  buffNumLabel: [38, 0xffe14a],
  resLabel: [46, 0xffffff],
} as const;

const formula = (): NodeDesc =>
  stretched(
    'plate/counter',
    { name: 'numTitle', w: 220, h: 76 },
    hangs(FORMULA - 38),
    inLine(
      { name: 'labelParent', gap: 14 },
      Object.entries(TERMS).map(([name, [size, colour]]) => text({ name, text: '1', size, colour })),
    ),
    box(
      'meals',
      {},
      [1, 2, 3, 4, 5, 6].map((i) => icon('meat', { name: `meal${i}`, size: 54, active: false })),
    ),
  );

const TESTS = ['btnStartDig', 'btnStopDig', 'btnGenerate', 'btnScale', 'btnEvo'] as const;
/** Nobody but a developer sees them. */
const tests = (): NodeDesc =>
  box(
    'tests',
    { active: false },
    TESTS.map((name, i) =>
      button({ name, w: 130, height: 56, colour: 'grey', text: name.slice(3), x: 290, y: 200 - 70 * i }),
    ),
  );

/** The mine and everything in it; code moves it under the lane. */
export const minePanel = (): NodeDesc =>
  node(
    'ndBottom',
    { w: 750, h: 1334, y: -1334 },
    part(DigEvolutionGameDownInfoCtrl, {
      view: at('view'),
      digNode: at('view/hinge/digNode'),
      digHead: at('view/hinge/digNode/digHead'),
      digItem: at('view/hinge/digNode/digHead', DigEvolutionDigItem),
      digBody: at('view/hinge/digNode/digBody'),
      ndGoldItem: at('view/hinge/ndGoldItem'),
      completeColl: at('view/hinge/completeColl', PolygonCollider),
      bloodLayer: at('view/hinge/bloodLayer'),
      bottomMoveNode: at('../foot/bottomMoveNode'),
      goldTitle: at('view/goldTitle'),
      meat: at('view/goldTitle/icon'),
      digTimesTitle: at('view/digTimesTitle'),
      digTimesLabel: at('view/digTimesTitle/number', Label),
      humanSpine: at('view/room/room/humanSpine', Skeleton),
      goldSpriteFrameArr: NAMES.map((name) => imgs(`ore/${name}`)),
      goldPolygonArr: NAMES.map((name) => at(`outlines/${name}`, PolygonCollider)),
      numTitle: at('view/numTitle'),
      labelParent: at('view/numTitle/labelParent'),
      meals: at('view/numTitle/meals'),
      ...Object.fromEntries(Object.keys(TERMS).map((name) => [name, at(`view/numTitle/labelParent/${name}`, Label)])),
      goldUIParent: at('view/rows/goldUIParent'),
      hand: at('view/hinge/hand'),
      ...Object.fromEntries(TESTS.map((name) => [name, at(`view/tests/${name}`)])),
      ...{ goldItem: prefabOf('goldItem'), goldUI: prefabOf('goldUI'), blood: prefabOf('blood') },
      bombEffect: prefabOf('bombEffect'),
    }),
    box(
      'outlines',
      { active: false },
      NAMES.map((name) => node(name, {}, part(PolygonCollider, { points: toPoints(ORES[name]) }))),
    ),
    node(
      'view',
      { w: 750, h: 1334, active: false },
      part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
      hung('surface', SURFACE, earth()),
      hung(
        'hinge',
        HINGE,
        box('ndGoldItem'),
        arm(),
        node('completeColl', {}, part(PolygonCollider, { points: toPoints(TOP) })),
        box('bloodLayer', { z: 1 }),
        // Below the mole, wherever it swings.
        hand({ x: 0, y: -140, scale: 0.6 }),
      ),
      hung('room', ROOM, room()),
      title('goldTitle', 'meat', -262, 150, 142),
      title('digTimesTitle', 'pickaxe', 268, 140, 60),
      formula(),
      hung('rows', ROWS, box('goldUIParent', { x: -314 })),
      tests(),
    ),
  );

const hung = (name: string, top: number, ...items: Item[]): NodeDesc => box(name, {}, hangs(top), ...items);
