import { box, counter, hand, icon, kitPicture, priceButton, stretched, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, prefabRef, Sprite } from '@/engine';
import { BlockEvolutionGameTopInfoCtrl } from '@/worlds/block/board/BlockEvolutionGameTopInfoCtrl';
import { BlockLesson } from '@/worlds/block/board/BlockLesson';
import { BlockSquareGameGridsCtrl } from '@/worlds/block/board/BlockSquareGameGridsCtrl';
import { BlockSquareRoleCtrl } from '@/worlds/block/board/BlockSquareRoleCtrl';
import { CASE, CELL, LIGHT, PRODUCER_X } from '../sizes';
import { gridPicture } from './block';

// The machine of the battle view: board, producers and shop, their info bar and the layer of the block in the hand. Its
// pieces stand beside each other in one node and find each other there. Places are seen from the window's centre.

/** The board's upper left corner. */
const BOARD = { x: -187, y: 40 };
const CELLS = 36;
/** Cells beside the producers. */
const PORTS = [0, 12, 24];
const SLOTS = 4;
const SHOP = { x: -145, y: -587, gap: 108 };
const HEAD = 92;

/** Names of the nodes, where the battle view binds them. */
const NODES = { grid: 'grid', info: 'info', drag: 'drag' } as const;

const shown = (name: string, frame: string, x = 0, y = 0): NodeDesc =>
  node(name, { x, y }, part(Sprite, { frame: gridPicture(frame), sizeMode: 'raw' }));

const light = (size: number): NodeDesc =>
  node('light', { w: size, h: size, active: false }, part(Sprite, { frame: gridPicture('light'), sizeMode: 'custom' }));

const tile = (_: unknown, i: number): NodeDesc =>
  node(
    'tile',
    { x: CELL * (i % 6) + CELL / 2, y: -CELL * Math.floor(i / 6) - CELL / 2 },
    part(Sprite, { frame: gridPicture(PORTS.includes(i) ? 'port' : 'tile'), sizeMode: 'raw' }),
    light(LIGHT),
  );

const head = (name: string, props = {}, fields = {}): NodeDesc =>
  node(name, { scale: 0.8, y: 2, w: HEAD, h: HEAD, ...props }, part(Sprite, { sizeMode: 'custom', ...fields }));

const producer = (row: number): NodeDesc =>
  node(
    `role_${row / 2 + 1}`,
    { x: PRODUCER_X, y: -CELL * row - CELL / 2 },
    shown('back', 'producer'),
    head('role'),
    head('mask', { tint: 0x2b1f66, opacity: 165 }, { type: 'filled', fillDir: 'vertical', fillStart: 1 }),
    shown('lock', 'producer-locked'),
    part(BlockSquareRoleCtrl, {
      ndBack: at('back'),
      sprRole: at('role', Sprite),
      sprMask: at('mask', Sprite),
      lock: at('lock'),
    }),
  );

const slot = (_: unknown, i: number): NodeDesc =>
  node(
    `slot_${i + 1}`,
    { x: (i - (SLOTS - 1) / 2) * SHOP.gap, w: 104, h: 104 },
    shown('hole', 'slot'),
    light(1.1 * LIGHT),
    box('block'),
  );

/** The wood below the board, down to the end of any window. */
export const blockDrawer = (): NodeDesc =>
  node(
    'gridBg',
    { w: 774, h: 620, y: -800 },
    part(Sprite, { frame: gridPicture('drawer'), type: 'sliced', sizeMode: 'custom' }),
  );

const ROWS = [0, 2, 4];

/** Everything under the lane. */
export const blockMachine = (): NodeDesc =>
  node(
    NODES.grid,
    { w: 750, h: 1334, active: false },
    blockDrawer(),
    shown('case', 'case', BOARD.x + CASE.x, BOARD.y - CASE.y),
    node('GridRoot', BOARD, Array.from({ length: CELLS }, tile), box('bags')),
    node('blocks', BOARD),
    node('lines', BOARD),
    node('roles', BOARD, ROWS.map(producer)),
    box('shop', { x: SHOP.x, y: SHOP.y }, Array.from({ length: SLOTS }, slot)),
    priceButton(
      { name: 'btnBuyBlock', currency: 'meat', height: 104, w: 222, size: 46, x: 241, y: SHOP.y, rest: 0.12 },
      node('what', { x: -86, y: 50, scale: 0.72, angle: 8 }, part(Sprite, { frame: gridPicture('soldier1') })),
    ),
    part(BlockSquareGameGridsCtrl, {
      ndGridRoot: at('GridRoot'),
      ndBags: at('GridRoot/bags'),
      blockRoot: at('blocks'),
      drageRoot: at(`../${NODES.drag}/block`),
      ndLineRoot: at('lines'),
      btnBuyBlock: at('btnBuyBlock'),
      ndShopList: at('shop'),
      roleCtrls: ROWS.map((row) => at(`roles/role_${row / 2 + 1}`, BlockSquareRoleCtrl)),
      topInfo: at(`../${NODES.info}`, BlockEvolutionGameTopInfoCtrl),
      prefabBlock: prefabRef('blocksquaregrids', 'prefab/GridBlock'),
      prefabWalls: [1, 2, 3, 4, 5, 6].map((length) => prefabRef('blocksquaregrids', `prefab/GeDuan${length}`)),
    }),
  );

/** Over all panels: the block in the hand, and the hand that shows a newcomer the way. */
export const blockDragLayer = (): NodeDesc =>
  box(
    NODES.drag,
    {},
    box('block'),
    box(
      'lesson',
      { active: false },
      node('toy', { opacity: 190 }, part(Sprite, { frame: gridPicture('soldier1'), sizeMode: 'raw' })),
      hand({ scale: 0.5 }),
    ),
    part(BlockLesson, {
      grid: at(`../${NODES.grid}`, BlockSquareGameGridsCtrl),
      hand: at('lesson'),
      toy: at('lesson/toy'),
    }),
  );

const PARTS = { icon: 'icon', text: 'text' };

/** Gold, meat, level of the battle, points. */
export const blockInfoBar = (): NodeDesc =>
  node(
    NODES.info,
    { w: 750, h: 60, y: 522, active: false },
    counter({ name: 'gold', icon: 'coin', x: -264, w: 133, small: true, names: PARTS }),
    counter({ name: 'meat', icon: 'meat', x: -100, w: 113, small: true, names: PARTS }),
    box(
      'exp',
      { x: 84, w: 200, h: 50 },
      stretched('bar/track-24', { w: 173, h: 33, x: 10 }),
      node(
        'bar',
        { w: 163, h: 24, x: 10 },
        part(Sprite, { frame: kitPicture('bar/yellow-24'), type: 'filled', fillRange: 0, sizeMode: 'custom' }),
      ),
      stretched('bar/rim-24', { name: 'rim', w: 173, h: 33, x: 10 }),
      text({ name: 'num', size: 21, x: 26, w: 120, digits: true, text: '0/0' }),
      shown('cog', 'level', -76),
      text({ name: 'level', size: 27, x: -76, w: 44, digits: true, text: '1' }),
    ),
    counter({ name: 'score', icon: 'star', x: 281, w: 130, small: true, names: PARTS }),
    box(
      'meats',
      {},
      Array.from({ length: 8 }, () => icon('meat', { name: 'meat', size: 44, active: false })),
    ),
    part(BlockEvolutionGameTopInfoCtrl, {
      lblGold: at('gold/text', Label),
      ndGoldIcon: at('gold/icon'),
      lblMuscle: at('meat/text', Label),
      ndMuscleIcon: at('meat/icon'),
      lblScore: at('score/text', Label),
      ndScoreIcon: at('score/icon'),
      lblExp: at('exp/level', Label),
      lblExpNum: at('exp/num', Label),
      spExpBar: at('exp/bar', Sprite),
      ndExp: at('exp'),
      ndMuscleLayout: at('meats'),
    }),
  );

/** What the battle view binds. */
export const blockFields = () => ({
  machine: [at(NODES.grid)],
  ventrelGrid: at(NODES.grid, BlockSquareGameGridsCtrl),
  GameTopInfoCtrl: at(NODES.info, BlockEvolutionGameTopInfoCtrl),
});
