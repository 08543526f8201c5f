import { type Item, type NodeDesc, node, part, pic, Skeleton, Sprite, skel, Widget } from '@/engine';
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
} from '../../interface/kit';

const own = (path: string) => pic('ruvuZerevu_prefabs', path);
const sprite = (name: string, path: string, w: number, h: number, x = 0, y = 0, ...items: Item[]): NodeDesc =>
  node(name, { w, h, x, y }, part(Sprite, { frame: own(path), sizeMode: 'custom' }), ...items);

/** Its board's middle lies 171 above the window's lower edge, the line that must hold 350. */
export const MACHINE_Y = 171;
const MACHINE = { w: 698, h: 440, y: 17 };

/** Hangs on to the window's lower edge: everything on it is seen from the board's middle. */
export const gearMachine = (...items: Item[]): NodeDesc =>
  node(
    'machine',
    { w: 750, h: 2 * MACHINE_Y },
    part(Widget, { bottom: 0 }),
    sprite('case', 'machine', MACHINE.w, MACHINE.h, 0, MACHINE.y),
    ...items,
  );

/** On the machine's beam: how far the age has come, and pause. */
export const ageBeam = (level = '1', name = '', progress = 0, pause = true, ...items: Item[]): NodeDesc =>
  box(
    'beam',
    { y: 197 },
    node(
      'bar',
      { x: -8, y: -8, w: 444, h: 15 },
      picture('bar/track-16', { name: 'track', w: 458, h: 26, type: 'sliced' }),
      node(
        'levelBar',
        { x: -222, ax: 0, w: Math.max(3, 444 * progress), h: 15 },
        part(Sprite, { frame: kitPicture('bar/yellow-16'), type: 'sliced', sizeMode: 'custom' }),
      ),
    ),
    text({ name: 'name', text: name, size: 24, x: -8, y: 17, w: 420 }),
    node(
      'cog',
      { x: -270, y: 2, w: 76, h: 76 },
      part(Sprite, { frame: pic('ventrelimgs', 'board/level'), sizeMode: 'custom' }),
    ),
    text({ name: 'levelLabel', text: level, size: 32, x: -270, y: 2, w: 50, digits: true }),
    iconButton({ name: 'btnPause', icon: 'pause', size: 66, x: 290, y: -1, scale: 0.9, active: pause }),
    ...items,
  );

/** "JiBan/age1" to "age6": the first child is the mask. */
export const bondBadge = (age: number, active = false, mask = 0): NodeDesc =>
  node(
    `age${age}`,
    { w: 100, h: 100, active },
    node(
      'mask',
      { y: -43, ay: 0, w: 86, h: mask },
      part(Sprite, {
        frame: own('bond/wait'),
        type: 'filled',
        fillDir: 'vertical',
        fillRange: mask / 86,
        sizeMode: 'custom',
      }),
    ),
    node('face', { w: 100, h: 100, z: -1 }, part(Sprite, { frame: own(`bond/age${age}`), sizeMode: 'custom' })),
  );

/** "rolePrefab/ball_role…": soldiers of the main world with a bar for the blows that are left. */
export const soldierUnit = (soldier: number, blows = 1, clip = 'move', ...items: Item[]): NodeDesc =>
  node(
    'ball_role',
    {},
    node(
      'ndAni',
      {},
      part(Skeleton, {
        data: skel(soldier > 18 ? 'TroopAni1' : 'TroopAni', `TimeLine1/role${soldier}/role${soldier}`),
        autoplay: clip,
      }),
    ),
    node(
      'ndHp',
      { y: 190, active: blows < 1 },
      bar({ name: 'ndHPNode', w: 100, height: 16, colour: 'blue', progress: blows }),
    ),
    ...items,
  );

export interface OfferLook {
  name?: string;
  attack?: string;
  blows?: string;
  speed?: string;
  energy?: string;
}
/** Three gears, free of charge. The arrow says where they want to go. */
const offer = (slot: number, { name = '', attack, blows, speed, energy }: OfferLook, gear?: Item): NodeDesc =>
  node(
    `gear${slot}`,
    { x: (slot - 2) * 226, y: 26, w: 210, h: 296 },
    row({ w: 210, h: 296 }),
    blueprint({ w: 190, h: 146, y: 65 }),
    picture('board/cell', { name: 'peg', w: 76, h: 78, y: 66 }),
    box('gear', { y: 68 }, gear),
    box(
      'Inf',
      {},
      text({ name: 'Name', text: name, size: 28, style: 'ink', y: -32, w: 188 }),
      box(
        'Atk',
        { x: -46, y: -72, active: attack !== undefined },
        icon('sword', { size: 36, x: -22 }),
        text({ text: attack, size: 26, style: 'ink', align: 'left', x: 0, w: 44 }),
      ),
      box(
        'Naijiu',
        { x: 54, y: -72, active: blows !== undefined },
        icon('fist', { size: 36, x: -22 }),
        text({ text: blows, size: 26, style: 'ink', align: 'left', x: 0, w: 44 }),
      ),
      text({ name: 'Speed', text: speed, size: 24, style: 'gain', y: -72, w: 188, active: speed !== undefined }),
      icon('bolt', { size: 32, x: -76, y: 14 }),
      text({ name: 'Energy', text: energy, size: 24, align: 'left', x: -62, y: 14, w: 40, digits: true }),
    ),
    box(
      'buyinfo',
      { y: -142 },
      picture('round/green-66', { name: 'face', w: 76, h: 76 }),
      icon('chevron', { size: 42, angle: -90, y: 2 }),
    ),
  );

/** The shop's node lies 756 above the window's lower edge; the panel ends where the machine begins. */
export const freeShop = (
  offers: readonly OfferLook[] = [{}, {}, {}],
  gears: readonly Item[] = [],
  ...items: Item[]
): NodeDesc =>
  node(
    'gearShop',
    { w: 750, h: 640 },
    panel({ w: 714, h: 562, y: -63, bolts: false }),
    ribbon({ w: 340, y: 217, key: '选一个齿轮' }),
    offers.map((look, i) => offer(i + 1, look, gears[i])),
    picture(
      'board/sell',
      { name: 'btnRemove', w: 270, h: 96, x: -196, y: -262 },
      icon('bin', { size: 66, x: -84 }),
      text({ key: '拖到这里出售', size: 25, style: 'ink', colour: 0xa33127, x: 37, w: 160 }),
    ),
    button({ name: 'btnPlay', colour: 'yellow', height: 104, w: 350, x: 148, y: -262, key: '继续', size: 46 }),
    ...items,
  );
