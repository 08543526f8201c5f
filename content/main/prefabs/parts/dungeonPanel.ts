import { amount, button, inLine, picture, plate, text } from '@content/interface/kit';
import {
  at,
  BlockInput,
  type ComponentClass,
  Label,
  type NodeDesc,
  node,
  part,
  Skeleton,
  Sprite,
  Widget,
} from '@/engine';
import { DungeonFoes } from '@/worlds/shared/dungeons/DungeonFoes';
import type { WorldDungeons } from '@/worlds/shared/dungeons/WorldDungeons';
import { LatePicture } from '@/worlds/shared/hub/LatePicture';

const NAME = 'ndDungeonsNew';
const LEFT = -316;
const FLOOR = 0x6d62a3;
const CEILING = 0x2c2750;

const drawing = (path: string) => [part(Sprite), part(LatePicture, { bundle: 'prefabs', path: `dungeon/${path}` })];

/** Keeps touches from the home screen; ceiling and floor go on beyond the picture. */
const cave = (): NodeDesc =>
  node(
    'ground',
    { w: 750, h: 3000 },
    part(BlockInput),
    picture('bar/white', { name: 'floor', w: 750, h: 3000, tint: FLOOR, type: 'simple' }),
    picture('bar/white', { name: 'ceiling', w: 750, h: 600, y: 1124, tint: CEILING }),
    node('cave', {}, drawing('cave')),
  );

const entry = (name: string, door: string, title: string): NodeDesc =>
  node(
    name,
    { w: 694, h: 202 },
    node('door', { y: -4.5 }, drawing(door)),
    text({ name: 'labName', key: title, size: 44, align: 'left', x: LEFT, y: 54, w: 250 }),
    inLine(
      { name: 'next', align: 'left', x: LEFT, y: 2, gap: 16 },
      text({ name: 'labLevel', size: 30 }),
      amount({ name: 'reward', icon: 'gem', size: 28, style: 'light', names: { text: 'labReward' } }),
    ),
    inLine(
      { name: 'Layout1', align: 'left', x: LEFT, y: -54, gap: 8 },
      text({ key: '今日免费次数', size: 22 }),
      text({ name: 'labNum', size: 24 }),
    ),
    button({ name: 'btn', w: 166, x: 240, y: -36, key: '挑战' }),
  );

/** The next boss looks up at the entries. */
const boss = (): NodeDesc =>
  node(
    'foe',
    { y: -418 },
    picture('effect/shadow', { w: 330, h: 70 }),
    node('boss', { scaleX: -0.92, scaleY: 0.92 }, part(Skeleton)),
    plate({ name: 'name', look: 'own', w: 290, y: -46, textName: 'labBoss' }),
    part(DungeonFoes, { boss: at('boss', Skeleton), labBoss: at('name/labBoss', Label) }),
  );

const soldier = (name: string, x: number, y: number, size: number): NodeDesc =>
  node(name, { x, y, scaleX: -size, scaleY: size, active: false }, part(Skeleton));
/** Where only soldiers are fought, they wait together. */
export const gang = (): NodeDesc =>
  node(
    'foe',
    { y: -330 },
    picture('effect/shadow', { w: 600, h: 110, y: 20 }),
    soldier('middle', 0, 50, 1.6),
    soldier('left', -200, 0, 1.45),
    soldier('right', 200, 0, 1.45),
    part(DungeonFoes, { soldiers: ['middle', 'left', 'right'].map((name) => at(name, Skeleton)) }),
  );

/** The hub's dungeon tab; `door` is the picture of the daily dungeon. */
export const dungeonPanel = (panel: ComponentClass<WorldDungeons>, foe = boss(), door = 'door1'): NodeDesc =>
  node(
    NAME,
    { w: 750, h: 1334, active: false },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    cave(),
    plate({ look: 'sign', w: 280, y: 506, key: '地牢' }),
    foe,
    entry('item1', door, '副本'),
    entry('item2', 'door1', '科技'),
    entry('item3', 'door1', '装备'),
    entry('item4', 'door4', 'Boss'),
    part(panel, {
      ndItem1: at('item1'),
      ndItem2: at('item2'),
      ndItem3: at('item3'),
      ndItem4: at('item4'),
      foe: at('foe', DungeonFoes),
    }),
  );
