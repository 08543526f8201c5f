/*
 * Runs the components of this folder on a headless host, where `runHeadless` lets a given number
 * of seconds pass. Before each test the engine is reset and the singletons get just a few members;
 * `place` then puts one component on the canvas with its fields filled in. Most expectations
 * follow from the constants and sizes in the components, so changing those changes the numbers
 * here.
 */
import { beforeEach, expect, it } from 'vitest';
import { BoxCollider, Camera, engine, instantiate, Label, Node, node, type Prefab, part, prefab } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { CameraCtrl } from '../CameraCtrl';
import { MapCtrl } from '../MapCtrl';
import { RoleCtrl } from '../RoleCtrl';
import { RSD_DataMgr } from '../RSD_DataMgr';
import { startGame } from '../testing/startGame';
import { Enemy } from './Enemy';
import { EnemyCtrl } from './EnemyCtrl';
import { QuadTree } from './QuadTree';
import { TileCtrl } from './TileCtrl';
import { TileManager } from './TileManager';
import { TreeCtrl } from './TreeCtrl';
import { TreeCtrlWithQ } from './TreeCtrlWithQ';
import { WavesCtrl } from './WavesCtrl';

const asPrefab = (make: () => ReturnType<typeof node>) => prefab(make) as unknown as Prefab;
const tree = asPrefab(() => node('tree', { w: 50, h: 50 }));

/** A component that is switched on with these fields. */
function place<T extends TileCtrl | TileManager | TreeCtrl | TreeCtrlWithQ | EnemyCtrl | WavesCtrl>(
  type: new () => T,
  fields: Partial<T>,
  size = { w: 750, h: 1334 },
): T {
  // The fields are part of the prefab and so are there before `addChild`; `TileManager` needs its
  // prefabs as early as `onLoad`.
  const made = instantiate(prefab(() => node('thing', size, part(type, fields as object))));
  engine.canvas.addChild(made);
  return made.getComponent(type)!;
}

beforeEach(() => {
  engine.reset();
  engine.log.level = 'off';
  engine.start(new HeadlessHost());
  const layer = () => engine.canvas.addChild(new Node('layer'));
  // `TileCtrl` hangs its trees under this node, not under the tile.
  MapCtrl.instance = { treesRoot: layer() } as MapCtrl;
  RoleCtrl.instance = { body: layer() } as RoleCtrl;
  CameraCtrl.instance = {
    getCameraBounds: () => ({ min: { x: 0, y: 0 }, max: { x: 750, y: 1334 } }),
  } as CameraCtrl;
});

it('finds exactly the rectangles that touch another one, also after some have gone', () => {
  // Spreads corners over x -15 to 114 and y -20 to 119, so that some rectangles lie outside the
  // bounds of 100 by 100 and others cross the borders of quarters.
  const all = Array.from({ length: 300 }, (_, i) => {
    return { x: ((i * 37) % 130) - 15, y: ((i * 71) % 140) - 20, width: 1 + (i % 9), height: 1 + (i % 5) };
  });
  const index = new QuadTree({ x: 0, y: 0, width: 100, height: 100 }, 4);
  for (const item of all) index.insert(item);
  for (const item of all.slice(0, 100)) index.remove(item);
  const view = { x: 20, y: -10, width: 33, height: 60 };
  // The view written out as numbers: x from 20 to 53, y from -10 to 50. Edges that merely meet
  // count as touching.
  const touches = ({ x, y, width, height }: (typeof all)[number]) =>
    x <= 53 && x + width >= 20 && y <= 50 && y + height >= -10;
  // Compared as sets, because the order of the results depends on the level at which an item is
  // stored.
  expect(new Set(index.retrieve(view))).toEqual(new Set(all.slice(100).filter(touches)));
});

it('lays out the same trees for the same tile, ten a frame, and none where none may stand', async () => {
  const tile = place(TileCtrl, { treePrefab: tree });
  const places = () => tile.treeNodes.map(({ x, y }) => [x, y]);
  tile.resetTileAsync(3, -2);
  await runHeadless(1 / 60);
  // One frame plants `PER_FRAME` trees.
  expect(places()).toHaveLength(10);
  await runHeadless(0.1);
  const first = places();
  // The number is a random whole number from 0 to 19 plus `TinTNum`, so 20 to 39. The tile has 7
  // by 13 cells, which is enough for all of them.
  expect([tile.isTileInitialized, first.length >= 20, first.length < 40]).toEqual([true, true, true]);
  // Another tile in between is needed: asking for the same place again would return early and
  // prove nothing about the random numbers.
  tile.resetTileAsync(0, 0);
  await runHeadless(0.1);
  expect(places()).not.toEqual(first);
  tile.resetTileAsync(3, -2);
  await runHeadless(0.1);
  expect(places()).toEqual(first);
  // Trees stray at most 10 from the middle of their cell, so two of them are at least 80 apart and
  // a radius of 1 finds just the one.
  expect(tile.getTreesNearPlayer(tile.treeNodes[0]!.worldPosition, 1)).toEqual([tile.treeNodes[0]]);
  // Covers the whole tile, whose own space has its origin in the middle. Masks are read only when
  // a tile is laid out anew, hence the new place in the next call.
  tile.maskRects = [{ x: -375, y: -667, width: 750, height: 1334 }];
  tile.resetTileAsync(1, 1);
  await runHeadless(0.1);
  // Without free cells the count of trees still runs down, so the tile becomes initialized with
  // none.
  expect([places().length, tile.isTileInitialized]).toEqual([0, true]);
});

it('keeps five tiles around the player, and takes the oldest when none is left', async () => {
  const mapPrefab = asPrefab(() => node('tile', {}, part(TileCtrl)));
  const tiles = place(TileManager, { mapPrefab, treePrefab: tree, mapRoot: engine.canvas });
  tiles.updateTiles(0, 0);
  tiles.updateTiles(5, 0);
  // Of 13 tiles five are active and five wait for their timer, which leaves 3. The keys follow the
  // order of `directions`.
  expect([[...tiles.activeTiles.keys()], tiles.tilePool.length]).toEqual([['5_0', '6_0', '4_0', '5_1', '5_-1'], 3]);
  await runHeadless(0.2);
  // The five that waited are back: 3 + 5.
  expect(tiles.tilePool).toHaveLength(8);
  // Nine more places for eight idle tiles: the ninth takes the oldest, 5_0, and all 13 are in use.
  for (let x = 10; x < 19; x++) tiles.activateTile(x, 0);
  expect([tiles.activeTiles.has('5_0'), tiles.getNearTiles().length]).toEqual([false, 13]);
  tiles.clearAllTiles();
  expect(tiles.tilePool).toHaveLength(13);
});

it('shows the trees around the player, square by square', async () => {
  const trees = place(TreeCtrlWithQ, { treePrefab: tree, mapNode: engine.canvas });
  await runHeadless(0.05);
  const shown = () => engine.canvas.children.filter(({ name }) => name === 'tree');
  expect(trees.chunks.size).toBe(9);
  expect(shown().length).toBeGreaterThan(50);
  // Three squares further on, the new columns share none with the old ones, so all nine squares
  // are replaced.
  RoleCtrl.instance.body.x = 3000;
  // Longer than the 0.2 seconds between two refreshes.
  await runHeadless(0.3);
  expect([trees.chunks.size, trees.chunks.has('0_0')]).toEqual([9, false]);
  // In a window 750 wide, half of it is 375, and a tree of 50 that still touches the edge may
  // start at 425.
  for (const { worldX } of shown()) expect(Math.abs(worldX - RoleCtrl.instance.body.worldX)).toBeLessThan(430);
});

it('shows the trees of a grid in its view', async () => {
  const layer = (name: string, x: number, y: number) => {
    const made = engine.canvas.addChild(new Node(name));
    made.setSize(300, 300);
    made.setPosition(x, y);
    return made;
  };
  const grid = place(TreeCtrl, { treePrefab: tree, maskNode: layer('mask', 0, 0), space: layer('view', -300, 500) });
  await runHeadless(0.05);
  grid.refreshView();
  const names = () => grid.getMonsterLayer().map(({ name }) => name);
  // With nodes anchored in their middle, the view spans x -450 to -150 and y 350 to 650. Row 1 at
  // 467 is inside, row 0 at 667 is not; the columns at -375 and -175 fit, the next one at 25 does
  // not.
  expect(names()).toEqual(['tree_1_0', 'tree_1_1']);
  // The view now lies exactly on the mask, where no tree was planted.
  grid.moveTreePan({ x: 0, y: 0 });
  grid.refreshView();
  expect(names()).toEqual([]);
});

it('sends monsters from outside the view straight at the player', async () => {
  const monster = asPrefab(() => node('monster', { w: 40, h: 40 }, part(Enemy), part(BoxCollider)));
  const spawner = place(EnemyCtrl, { monsterPrefab: monster });
  await runHeadless(1.05);
  const [first] = spawner.getMonsterLayer();
  const { worldX: x, worldY: y } = first!;
  expect(x > 0 && x < 750 && y > 0 && y < 1334).toBe(false);
  // Outside the view, yet less than 300 away from it.
  expect(x > -300 && x < 1050 && y > -300 && y < 1634).toBe(true);
  const { body } = RoleCtrl.instance;
  const far = () => Math.hypot(first!.worldX - body.worldX, first!.worldY - body.worldY);
  const before = far();
  await runHeadless(1);
  // About 100 units nearer after one second; with 0 digits the difference must stay below 0.5.
  expect(before - far()).toBeCloseTo(100, 0);
  expect(Math.sign(first!.scaleX)).toBe(Math.sign(body.worldX - first!.worldX));
  first!.worldPosition = { x: 100, y: 100 };
  const enemy = first!.getComponent(Enemy)!;
  const camera = engine.canvas.addComponent(Camera);
  expect(enemy.getMonstersInCameraView([first!, body], camera)).toEqual([first]);
});

it('counts down to a wave through a pause, ten steps a second', async () => {
  Object.assign(RSD_DataMgr.getInstance(), { data: startGame().tables.data });
  const waves = place(WavesCtrl, { waveTimett: engine.canvas.addComponent(Label) });
  expect(waves.waveTimes).toBe(35);
  waves.startGame();
  engine.pause();
  await runHeadless(3.4);
  // After 3.4 seconds 34 of the 35 steps are done, although the engine is paused. `dragonAction`
  // is undefined because the object from `beforeEach` does not have it.
  expect([waves.waveTimett.text, CameraCtrl.instance.dragonAction]).toEqual(['1', undefined]);
  // Brings the 35th step, due at 3.5 seconds.
  await runHeadless(0.2);
  expect(CameraCtrl.instance.dragonAction).toBe(true);
  engine.resume();
});
