import {
  badge,
  blueprint,
  box,
  button,
  counter,
  FACE,
  foot,
  icon,
  kitPicture,
  panel,
  picture,
  priceButton,
  ribbon,
  row,
  stretched,
  text,
} from '@content/interface/kit';
import { at, Label, Mask, type NodeDesc, node, type Prefab, part, pic, prefabRef, Sprite } from '@/engine';
import {
  type BoardClass,
  GuideGearGameGrid,
  VentrelGameTopInfoCtrl,
  VentrelGrid,
  VentrelShop,
  VentrelTapeCtrl,
} from '@/gearboard';
import { MainBoard } from '@/worlds/main/gears/MainBoard';

// The machine of the battle view: gear board, conveyor belt, shop and info bar. Its pieces stand
// beside each other in one node and find each other there. Coordinates are seen from the window's centre.

/** What a world brings: its board, its gears, and components of its own where it has some. */
export interface BoardClasses {
  Board: BoardClass;
  Grid: typeof VentrelGrid;
  Shop: typeof VentrelShop;
  TopInfo: typeof VentrelGameTopInfoCtrl;
  Tape: typeof VentrelTapeCtrl;
  Guide: typeof GuideGearGameGrid;
  gear: () => Prefab;
  /** The info bar counts ad tickets too. */
  tickets: boolean;
}
export const MAIN_BOARD: BoardClasses = {
  Board: MainBoard,
  Grid: VentrelGrid,
  Shop: VentrelShop,
  TopInfo: VentrelGameTopInfoCtrl,
  Tape: VentrelTapeCtrl,
  Guide: GuideGearGameGrid,
  gear: () => prefabRef('ventrelprefabs', 'gears/gear'),
  tickets: true,
};

/** Higher than any window. */
const ENDLESS = 3000;
const CELLS = 18;
const BOARD_Y = 254;

/** Names of the nodes, where the battle view binds them. */
export const BOARD_NODES = {
  machine: 'machine',
  grid: 'ventrelGrid',
  belt: 'ndConveyorBelt',
  front: 'spout',
  drag: 'ndDrag',
  info: 'GameTopInfoCtrl',
  shade: 'ndShade',
  shop: 'gearShop',
} as const;

/** The dark behind the machine while the shop is open. */
export const shopShade = (): NodeDesc =>
  node(
    BOARD_NODES.shade,
    { w: 750, h: ENDLESS, opacity: 0, active: false },
    part(Sprite, { frame: pic('ventrelimgs', 'board/shade'), sizeMode: 'custom' }),
  );

/** The wooden case on its ropes. Board and belt are drawn on it, riders in front of it. */
export const machineCase = (): NodeDesc =>
  box(
    BOARD_NODES.machine,
    {},
    [-279, 279].map((x) => rope(x, 433)),
    picture('machine/case', { w: 696, h: 512, x: 0, y: 187 }),
    [-279, 279].map((x) => picture('machine/eye', { name: 'eye', w: 46, h: 52, x, y: 437 })),
    picture('machine/spout-mouth', { w: 124, h: 22, x: -248, y: -85 }),
  );
const rope = (x: number, y: number) =>
  picture('rope/thick', { name: 'rope', w: 12, h: 700, x, y: y + 350, type: 'tiled' });

/** In front of the soldiers that fall out. */
export const spout = (): NodeDesc =>
  picture('machine/spout-funnel', { name: BOARD_NODES.front, w: 132, h: 80, x: -248, y: -85 });

/** `ndConveyorBelt`; its rectangle is what soldiers ride on. */
export function conveyorBelt(classes: BoardClasses): NodeDesc {
  const gap = 46;
  const marks = Array.from({ length: 13 }, (_, i) =>
    picture('machine/chevron', { name: 'mark', w: 44, h: 24, x: -270 + i * gap }),
  );
  return node(
    BOARD_NODES.belt,
    { x: 69.5, y: -18, w: 497, h: 30 },
    picture('machine/belt', { w: 511, h: 36 }),
    node('window', { w: 462, h: 30, x: 16 }, part(Mask), box('marks', {}, marks)),
    part(classes.Tape, { Board: classes.Board, ndMarks: at('window/marks'), gap }),
  );
}

export const gearCell = (): NodeDesc =>
  picture(
    'board/cell',
    { name: 'cell', w: 76, h: 78 },
    picture('board/cell-free', { name: 'plus', w: 76, h: 78, active: false }),
    node(
      'light',
      { w: 104, h: 104, active: false },
      part(Sprite, { frame: pic('ventrelimgs', 'board/light'), sizeMode: 'custom' }),
    ),
  );

/** The board with its component; the gear in the hand moves in `dragLayer`, which has to lie above the shop. */
export function gearGrid(classes: BoardClasses): NodeDesc {
  return node(
    BOARD_NODES.grid,
    { y: BOARD_Y },
    box('touch', { w: 750, h: ENDLESS, y: -BOARD_Y }),
    box('grids', {}, Array.from({ length: CELLS }, gearCell)),
    box('shadows'),
    box('gears'),
    part(classes.Grid, {
      Board: classes.Board,
      ndTouch: at('touch'),
      ndGrids: at('grids'),
      ndShadows: at('shadows'),
      ndGears: at('gears'),
      drageRoot: at(`../${BOARD_NODES.drag}`),
      prefabGear: classes.gear(),
      gearShop: at(`../${BOARD_NODES.shop}`, classes.Shop),
    }),
    part(classes.Guide, {
      Board: classes.Board,
      ventrelGrid: at('', classes.Grid),
      gearShop: at(`../${BOARD_NODES.shop}`, classes.Shop),
    }),
  );
}
export const dragLayer = (): NodeDesc => box(BOARD_NODES.drag);

const PARTS = { icon: 'icon', text: 'text' };

/** Middle and width of the counters, and the middle of the experience. */
const WITH_TICKETS = { gold: [-264, 133], meat: [-96, 113], exp: 92 } as const;
const WITHOUT_TICKETS = { gold: [-252, 150], meat: [-44, 130], exp: 214 } as const;

/** Gold, meat, board level and, in some worlds, tickets. */
export function infoBar(classes: BoardClasses): NodeDesc {
  const { gold, meat, exp } = classes.tickets ? WITH_TICKETS : WITHOUT_TICKETS;
  const pieces = Array.from({ length: 8 }, () => icon('meat', { name: 'meat', size: 44, active: false }));
  return node(
    BOARD_NODES.info,
    { w: 750, h: 60, y: 522, active: false },
    counter({ name: 'gold', icon: 'coin', x: gold[0], w: gold[1], small: true, names: PARTS }),
    counter({ name: 'meat', icon: 'meat', x: meat[0], w: meat[1], small: true, names: PARTS }),
    box(
      'exp',
      { x: exp, w: 230, h: 50 },
      stretched('bar/track-24', { w: 203, h: 33, x: 10 }),
      node(
        'bar',
        { w: 193, h: 24, x: 10 },
        part(Sprite, { frame: kitPicture('bar/yellow-24'), type: 'filled', fillRange: 0, sizeMode: 'custom' }),
      ),
      stretched('bar/rim-24', { name: 'rim', w: 203, h: 33, x: 10 }),
      text({ name: 'num', size: 21, x: 26, w: 140, digits: true, text: '0/0' }),
      node(
        'cog',
        { w: 66, h: 66, x: -88 },
        part(Sprite, { frame: pic('ventrelimgs', 'board/level'), sizeMode: 'custom' }),
      ),
      text({ name: 'level', size: 27, x: -88, w: 44, digits: true, text: '1' }),
    ),
    classes.tickets &&
      counter({ name: 'ticket', icon: 'ticket', w: 103, x: 300, small: true, plus: 'plus', names: PARTS }),
    box('meats', {}, pieces),
    part(classes.TopInfo, {
      Board: classes.Board,
      lblGold: at('gold/text', Label),
      ndGoldIcon: at('gold/icon'),
      lblMuscle: at('meat/text', Label),
      ndMuscleIcon: at('meat/icon'),
      ...(classes.tickets && { lblAD: at('ticket/text', Label), ndADIcon: at('ticket/icon'), NDad: at('ticket') }),
      lblExp: at('exp/level', Label),
      lblExpNum: at('exp/num', Label),
      spExpBar: at('exp/bar', Sprite),
      ndExp: at('exp'),
      ndMuscleLayout: at('meats'),
    }),
  );
}

const offer = (slot: number): NodeDesc =>
  node(
    `gear${slot}`,
    { x: (slot - 2) * 230, y: -218, w: 214, h: 262 },
    row({ w: 214, h: 262 }),
    blueprint({ w: 194, h: 140, y: 51 }),
    picture('board/cell', { name: 'peg', w: 76, h: 78, y: 54 }),
    text({ name: 'labName', size: 28, style: 'ink', y: -38, w: 190 }),
    text({ name: 'labInfo', size: 20, style: 'soft', y: -66, w: 194 }),
    box('gear', { y: 54 }),
    badge({ name: 'new', key: '新', w: 74, x: -70, y: 116, active: false }),
    priceButton(
      { name: 'buyinfo', currency: 'meat', w: 180, y: -134 },
      // What costs a video looks like it.
      stretched(
        'button/purple-84',
        { name: 'video_icon', w: 190, h: 94, active: false },
        icon('video', { size: 60, y: FACE }),
      ),
    ),
  );

/** Printed on the parchment: seen where a lesson has taken the buttons away. */
const print = (): NodeDesc[] =>
  Array.from({ length: 7 }, (_, i) =>
    picture('gear/wood-thickness', {
      name: 'print',
      w: 92,
      h: 92,
      x: (i - 3) * 76,
      y: -459,
      angle: (i % 2) * 22.5,
      opacity: 30,
    }),
  );

/** The shop's panel. It keeps touches from nothing: drags begin in it. Pause and speed-up are drawn over its foot. */
export function gearShop(classes: BoardClasses): NodeDesc {
  const bottom = -ENDLESS / 2;
  return node(
    BOARD_NODES.shop,
    { active: false },
    panel({ w: 726, h: bottom * -1 - 33, y: (bottom - 33) / 2, bolts: false }),
    foot({ w: 710, h: bottom * -1 - 537, y: (bottom - 537) / 2 }),
    // Seen on tall phones only, where pause and speed-up stand in it.
    stretched('tabs/cell', { name: 'tray', w: 690, h: bottom * -1 - 674, y: (bottom - 674) / 2 }),
    ribbon({ w: 330, y: -35, key: '齿轮商店' }),
    print(),
    box('gears', {}, [1, 2, 3].map(offer)),
    priceButton(
      // Whoever looks for a gear refreshes again and again; a double tap is one.
      { name: 'btnRefresh', currency: 'meat', colour: 'blue', w: 186, x: -243, y: -459, rest: 0.25 },
      icon('refresh', { name: 'sign', size: 50, x: -80, y: 36 }),
    ),
    picture(
      'board/sell',
      { name: 'btnRemove', w: 270, h: 96, y: -459 },
      icon('bin', { size: 70, x: -84 }),
      text({ key: '拖到这里出售', size: 25, style: 'ink', colour: 0xa33127, x: 37, w: 160 }),
    ),
    box(
      'sell',
      { x: 37, y: -478, active: false },
      icon('meat', { size: 36, x: -24 }),
      text({ name: 'text', size: 27, style: 'ink', colour: 0xa33127, x: 18 }),
    ),
    priceButton(
      { name: 'btnVideo', currency: 'meat', colour: 'purple', w: 186, x: 243, y: -459 },
      icon('video', { name: 'sign', size: 48, x: 82, y: 36 }),
    ),
    button({ name: 'btnPlay', colour: 'yellow', height: 104, w: 380, y: -581, key: '继续', size: 50 }),
    part(classes.Shop, {
      Board: classes.Board,
      btnRefresh: at('btnRefresh'),
      btnPlay: at('btnPlay'),
      btnRemove: at('btnRemove'),
      gearList: at('gears'),
      ndSellInfo: at('sell'),
      ndPayVideo: at('btnVideo'),
      ndShade: at(`../${BOARD_NODES.shade}`),
      prefabGear: classes.gear(),
    }),
  );
}
