import { box, button, icon, iconButton, picture, text } from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  type Item,
  type NodeDesc,
  node,
  type PartDesc,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import { HaltLayer } from '@/games/shooter/view/HaltLayer';
import type { ShooterHud } from '@/games/shooter/view/ShooterHud';
import { BANNER, HERO_NAMES, TEAMS } from '../names';
import { buffDoor } from './door';
import { hero } from './hero';
import { teamButton } from './team';

/** Just outside of the window. */
const banner = (name: string, y: number): NodeDesc =>
  node(name, { x: -600, y, ...BANNER, active: false }, part(Sprite, { sizeMode: 'custom' }));

const puppet = (name: string, path: string, bundle = 'shooters', y = 0): NodeDesc =>
  node(name, { y, active: false }, part(Skeleton, { data: skel(bundle, path) }));

/** The start of a run. `bundle`: of a game that begins in its own way. */
export const alarm = (bundle?: string, y?: number): NodeDesc => puppet('startNode', 'start', bundle, y);

/** Template of a number over what was hit. */
export const blood = (): NodeDesc =>
  box(
    'blood',
    { active: false },
    text({ name: 'commonLabel', size: 34, digits: true }),
    picture('effect/crit', { name: 'critLabel', w: 104, h: 104 }, text({ size: 42, digits: true, colour: 0xffe04a })),
  );

/**
 * The layers of a shooter's field, to be put between what the game has there: "bulletLayer" in front of the targets, then
 * `row` with the heroes, then what is seen above them.
 */
export const shots = (): NodeDesc => box('bulletLayer');
/** Left and right of the first hero, until he is pushed for the first time. */
const ways = (x: number): NodeDesc =>
  box('ways', { x, y: 40 }, icon('chevron', { size: 64, x: -104, angle: 180 }), icon('chevron', { size: 64, x: 104 }));
/** `ax`: 0 where heroes stand to the right of the row's own place, one after the other. */
export const heroRow = (y: number, template = hero(), ax = 0): NodeDesc =>
  node(
    'row',
    { y, w: 150, h: 220, ax },
    template,
    ways(ax ? 0 : 75),
    text({ name: 'tip', size: 46, colour: 0x8dff5a, active: false }),
  );
export const aboveAll = (
  places: { hero: number; team: number },
  /** Bundles with pictures of the game's own. */
  own: { start?: string; startY?: number; hit?: string; gates?: string } = {},
): NodeDesc[] => [
  box('skillLayer'),
  box('hitLayer', {}, puppet('hitEffect', 'hit', own.hit)),
  box('bloodLayer', {}, blood()),
  banner('heroBanner', places.hero),
  // What is to be chosen must be read.
  box('buffLayer', {}, buffDoor(own.gates)),
  banner('banner', places.team),
  alarm(own.start, own.startY),
];

/** Danger: red edges over the whole window. */
export const redEdges = (): NodeDesc =>
  node(
    'ndWarn',
    { w: 750, h: 1334, active: false },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0, mode: 'always' }),
    part(Sprite, { frame: pic('shooters', 'field/warn'), sizeMode: 'custom' }),
  );

/** What hangs on to the lower edge: pause, and the buttons of the teams. */
export const controls = (mateButton: NodeDesc = teamButton()): NodeDesc =>
  node(
    'controls',
    { w: 750, h: 130 },
    part(Widget, { bottom: 0 }),
    box('mateLayer', { x: 306 }, mateButton),
    iconButton({ name: 'btnPause', icon: 'pause', x: -318, y: -18 }),
  );

/** Over the halted game: a tap goes on, the button leads out. */
export const pauseLayer = (): NodeDesc =>
  node(
    'pauseLayer',
    { w: 750, h: 3000, active: false },
    picture('bar/white', { name: 'bg', w: 750, h: 3000, tint: 0x1d1208, opacity: 150, type: 'simple' }),
    iconButton({ name: 'play', icon: 'play', colour: 'yellow', scale: 1.7, y: 60 }),
    text({ key: '点击任意处继续', size: 36, y: -50, w: 640 }),
    button({ name: 'closeNode', colour: 'grey', w: 260, key: '退出游戏', y: -170 }),
  );

/** The HUD's part for the screen's root; `field` is the node with the layers. */
export const hud = <T extends ShooterHud>(Hud: ComponentClass<T>, field = 'field'): PartDesc =>
  part(Hud as unknown as ComponentClass<ShooterHud>, {
    ndCardGroup: at(`${field}/row`),
    heorNode: at(`${field}/row/hero`),
    tip: at(`${field}/row/tip`),
    ways: at(`${field}/row/ways`),
    bulletLayer: at(`${field}/bulletLayer`),
    bulletSp: Object.keys(HERO_NAMES).map((id) => pic('shooters', `bullet/${id}`)),
    hitLayer: at(`${field}/hitLayer`),
    hitEffect: at(`${field}/hitLayer/hitEffect`, Skeleton),
    bloodLayer: at(`${field}/bloodLayer`),
    blood: at(`${field}/bloodLayer/blood`),
    skillLayer: at(`${field}/skillLayer`),
    heroBanner: at(`${field}/heroBanner`, Sprite),
    banner: at(`${field}/banner`, Sprite),
    bannerSp: TEAMS.map((team) => pic('shooters', `team/banner${team}`)),
    buffLayer: at(`${field}/buffLayer`),
    buff: at(`${field}/buffLayer/buff`),
    mateLayer: at('controls/mateLayer'),
    mateIcon: at('controls/mateLayer/mateIcon'),
  });

/** For the root: what the pause button and the layer over the halted game do. */
export const halt = (btnPause = 'controls/btnPause'): PartDesc =>
  part(HaltLayer, { btnPause: at(btnPause), pauseLayer: at('pauseLayer'), closeNode: at('pauseLayer/closeNode') });

/** A screen as large as the window. */
export const shooterScreen = (name: string, ...items: Item[]): NodeDesc =>
  node(name, { w: 750, h: 1334 }, part(Widget, { top: 0, bottom: 0, left: 0, right: 0, mode: 'always' }), items);
