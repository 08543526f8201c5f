import {
  bar,
  blueprint,
  box,
  button,
  icon,
  iconButton,
  kitPicture,
  panel,
  picture,
  ribbon,
  row,
  text,
} from '@content/interface/kit';
import { gearCell } from '@content/main/prefabs/parts/gearBoard';
import { at, Label, type NodeDesc, node, part, pic, prefabRef, Skeleton, Sprite, skel, Widget } from '@/engine';
import { AgeBeam } from '@/games/geardragon/AgeBeam';
import { BondBadges } from '@/games/geardragon/BondBadges';
import { BondFaces } from '@/games/geardragon/BondFaces';
import { ball_VentrelShop } from '@/games/geardragon/ball_VentrelShop';
import { DragonShow } from '@/games/geardragon/DragonShow';
import { DragonBoard } from '@/games/geardragon/rules/DragonBoard';
import { VentrelGrid } from '@/gearboard';

const own = (path: string) => pic('ruvuZerevu_prefabs', path);
const puppet = (name: string, path: string): NodeDesc =>
  node(name, { active: false }, part(Skeleton, { data: skel('ruvuZerevu_prefabs', path) }));

/** The board's middle lies this high above the window's lower edge. */
const MIDDLE = 171;
const MACHINE = { w: 698, h: 440, y: 17 };
const CELLS = 18;
/** Higher than any window. */
const ENDLESS = 3000;
const GEAR = prefabRef('ruvuZerevu_prefabs', 'gears/gear');

/** What hangs on to the window's lower edge, seen from the board's middle. */
const above = (name: string, ...items: NodeDesc[]): NodeDesc =>
  node(name, { w: 750, h: 2 * MIDDLE }, part(Widget, { bottom: 0, mode: 'always' }), items);

/** The board. Beam, offers, and the gear in the hand are in the `gearPanel` above the soldiers. */
export const gearMachine = (): NodeDesc =>
  above(
    'machine',
    node(
      'case',
      { w: MACHINE.w, h: MACHINE.h, y: MACHINE.y },
      part(Sprite, { frame: own('machine'), sizeMode: 'custom' }),
    ),
    node(
      'ventrelGrid',
      {},
      part(VentrelGrid, {
        Board: DragonBoard,
        ndTouch: at('touch'),
        ndGrids: at('grids'),
        ndShadows: at('shadows'),
        ndGears: at('gears'),
        drageRoot: at('../../panel/ndDrag'),
        prefabGear: GEAR,
        gearShop: at('../../panel/gearShop', ball_VentrelShop),
      }),
      box('touch', { w: 750, h: ENDLESS }),
      box('grids', {}, Array.from({ length: CELLS }, gearCell)),
      box('shadows'),
      box('gears'),
    ),
  );

/** How far the age has come, and pause. */
const ageBeam = (): NodeDesc =>
  node(
    'beam',
    { y: 197 },
    part(AgeBeam, {
      levelLabel: at('levelLabel', Label),
      labName: at('name', Label),
      levelBar: at('bar/levelBar'),
    }),
    node(
      'bar',
      { x: -8, y: -8, w: 444, h: 15 },
      picture('bar/track-16', { name: 'track', w: 458, h: 26, type: 'sliced' }),
      node(
        'levelBar',
        { x: -222, ax: 0, w: 3, h: 15 },
        part(Sprite, { frame: kitPicture('bar/yellow-16'), type: 'sliced', sizeMode: 'custom' }),
      ),
    ),
    text({ name: 'name', size: 24, x: -8, y: 17, w: 420 }),
    node(
      'cog',
      { x: -270, y: 2, w: 76, h: 76 },
      part(Sprite, { frame: pic('ventrelimgs', 'board/level'), sizeMode: 'custom' }),
    ),
    text({ name: 'levelLabel', size: 32, x: -270, y: 2, w: 50, digits: true }),
    iconButton({ name: 'btnPause', icon: 'pause', size: 66, x: 290, y: -1, scale: 0.9 }),
  );

/** The first child is the mask. */
const bondBadge = (_: unknown, i: number): NodeDesc =>
  node(
    `age${i + 1}`,
    { w: 100, h: 100, active: false },
    node('mask', { y: -43, ay: 0, w: 86, h: 0, z: 1 }, part(Sprite, { frame: own('bond/wait'), sizeMode: 'custom' })),
    node('face', { w: 100, h: 100 }, part(Sprite, { frame: own(`bond/age${i + 1}`), sizeMode: 'custom' })),
  );

const BONDS = { x: 95, y: 290 };
const AGES = [1, 2, 3, 4, 5, 6];
const KINDS = [1, 2, 3];
/** Two below, and one above them. */
const bondFace = (kind: number): NodeDesc =>
  node(
    `face${kind}`,
    { x: 24 * (kind - 2), y: kind === 2 ? 20 : -20, w: 48, h: 48 },
    part(Sprite, { sizeMode: 'custom' }),
  );

/** Three gears, free of charge. The arrow says where they want to go. */
const offer = (slot: number): NodeDesc =>
  node(
    `gear${slot}`,
    { x: (slot - 2) * 226, y: 26, w: 210, h: 296 },
    row({ w: 210, h: 296 }),
    blueprint({ w: 190, h: 146, y: 65 }),
    picture('board/cell', { name: 'peg', w: 76, h: 78, y: 66 }),
    box('gear', { y: 68 }),
    box(
      'Inf',
      {},
      text({ name: 'Name', size: 28, style: 'ink', y: -32, w: 188 }),
      box(
        'Atk',
        { x: -46, y: -72 },
        icon('sword', { size: 36, x: -22 }),
        text({ size: 26, style: 'ink', align: 'left', w: 44 }),
      ),
      box(
        'Naijiu',
        { x: 54, y: -72 },
        icon('fist', { size: 36, x: -22 }),
        text({ size: 26, style: 'ink', align: 'left', w: 44 }),
      ),
      text({ name: 'Speed', size: 24, style: 'gain', y: -72, w: 188 }),
      box(
        'Energy',
        { x: -76, y: 14 },
        icon('bolt', { size: 32 }),
        text({ size: 24, align: 'left', x: 14, w: 40, digits: true }),
      ),
    ),
    node('bond', { x: 80, y: 128, w: 68, h: 68, active: false }, part(Sprite, { sizeMode: 'custom' })),
    iconButton({ name: 'buyinfo', icon: 'chevron', iconAngle: -90, iconSize: 42, colour: 'green', size: 66, y: -142 }),
  );

/** Beam, bonds, the offers, and the gear in the hand. The offers end where the machine begins. */
export const gearPanel = (): NodeDesc =>
  above(
    'panel',
    // The hands on the board reach everywhere, but not over this.
    ageBeam(),
    node('JiBan', BONDS, part(BondBadges), Array.from({ length: 6 }, bondBadge)),
    node(
      'next',
      BONDS,
      part(BondFaces, {
        row: at('row'),
        faces: AGES.flatMap((age) => KINDS.map((kind) => own(`bond/face${age}${kind}`))),
      }),
      box('row', { active: false }, KINDS.map(bondFace)),
    ),
    node(
      'gearShop',
      { y: 585, w: 750, h: 640, active: false },
      part(ball_VentrelShop, {
        Board: DragonBoard,
        btnPlay: at('btnPlay'),
        btnRemove: at('btnRemove'),
        gearList: at(''),
        prefabGear: GEAR,
        badges: AGES.map((age) => own(`bond/age${age}`)),
        pauseBtn: at('../beam/btnPause'),
      }),
      panel({ w: 714, h: 562, y: -63, bolts: false }),
      ribbon({ w: 340, y: 217, key: '选一个齿轮' }),
      [1, 2, 3].map(offer),
      picture(
        'board/sell',
        { name: 'btnRemove', w: 270, h: 96, x: -196, y: -262 },
        icon('bin', { size: 66, x: -84 }),
        text({ key: '移除', size: 30, style: 'ink', colour: 0xa33127, x: 37, w: 160 }),
      ),
      button({ name: 'btnPlay', colour: 'yellow', height: 104, w: 350, x: 148, y: -262, key: '继续', size: 46 }),
    ),
    box('ndDrag'),
  );

/** Template of a soldier, with a bar for the blows that are left. */
const role = (): NodeDesc =>
  node(
    'ball_role',
    { active: false, scale: 0.55 },
    node('ndAni', {}, part(Skeleton)),
    box('ndHp', { y: 190, active: false }, bar({ name: 'ndHPNode', w: 100, height: 16, colour: 'blue' })),
  );

/** Soldiers, and what tools and bonds do, seen from the window's middle. */
export const soldiers = (): NodeDesc =>
  node(
    'troops',
    {},
    part(DragonShow, {
      ndTroop: at('../field/ndTroop'),
      ndHop: at('ndHop'),
      role: at('ndHop/ball_role'),
      hitLayer: at('hitLayer'),
      hitEffect: at('hitLayer/hitEffect', Skeleton),
      iceAni: at('iceAni', Skeleton),
      yunshiNode: at('yunshiNode', Skeleton),
      JiBanSkillNode: at('JiBanSkillNode'),
      JiBan_hint: at('JiBan_hint', Sprite),
      hints: [1, 2, 3, 4, 5, 6].map((age) => own(`bond/hint${age}`)),
      levelUPNode: at('levelUPNode', Skeleton),
    }),
    box('ndHop', {}, role()),
    box('hitLayer', {}, node('hitEffect', { active: false }, part(Skeleton, { data: skel('shooters', 'hit') }))),
    puppet('iceAni', 'freeze'),
    puppet('yunshiNode', 'meteors'),
    box(
      'JiBanSkillNode',
      {},
      [1, 2, 3, 4, 5, 6].map((age) => puppet(`age${age}`, age === 2 ? 'bond/flash' : `bond/age${age}`)),
    ),
    node('JiBan_hint', { y: -110, active: false }, part(Sprite, { sizeMode: 'raw' })),
    puppet('levelUPNode', 'risen'),
  );
