/*
 * Builds bundles and a battle view out of bare nodes, so that the real view components can run in
 * tests without pictures. `laneContent` supplies prefabs, skeletons and sounds under the names
 * that the tables use, and `openLane` puts together bases, boss bar and effects and adds them to
 * the scene. Components are tied to nodes by name through `at`, so a renamed node needs its
 * reference changed as well.
 */
import {
  at,
  CircleCollider,
  type ComponentClass,
  engine,
  instantiate,
  Label,
  Node,
  type NodeDesc,
  node,
  PolygonCollider,
  type PrefabDesc,
  part,
  prefab,
  Skeleton,
  Sprite,
} from '@/engine';
import type { MemoryBundle } from '@/host/HeadlessHost';
import { AudioId } from '@/player';
import { LANE, SHAPES } from '../layout';
import { EvoluCampType, EvoluGameStage } from '../types';
import { EvoluGameEffectCtrl } from '../view/EvoluGameEffectCtrl';
import { ItemBase } from '../view/ItemBase';
import { ItemHp } from '../view/ItemHp';
import { ItemHpBoss } from '../view/ItemHpBoss';
import { ItemTroop } from '../view/ItemTroop';
import { ItemTroopLong } from '../view/ItemTroopLong';
import type { WorldLaneCtrl } from '../view/WorldLaneCtrl';

// A battle view and units without a single picture, for tests.

const clip = (duration: number, event?: number) => ({
  duration,
  loop: false,
  frames: 2,
  poses: [],
  swaps: [],
  events: event === undefined ? [] : [{ t: event, name: 'attack' }],
});
/**
 * Clips have lengths and events but no poses, which leaves the timing of a figure to test against.
 */
const skeleton = (clips: Record<string, ReturnType<typeof clip>>) => ({
  fps: 30,
  pictures: [],
  slots: [],
  skins: {},
  clips,
  foot: { x: 0, y: 0 },
  height: 150,
});
/**
 * Only `attack` carries an event, halfway through its 0.7 seconds.
 */
const figure = skeleton({ idle: clip(1.2), move: clip(0.6), attack: clip(0.7, 0.35), die: clip(0.8) });
const building = skeleton({ default: clip(1), animation: clip(1) });

/**
 * These names must match the nodes from `hpNodes`, which stand beside them in the small bar and
 * the boss bar.
 */
const hpParts = { sprPro1: at('own', Sprite), sprPro2: at('foe', Sprite), sprPro3: at('rest', Sprite) };
const hpNodes = (): NodeDesc[] => ['rest', 'own', 'foe'].map((name) => node(name, {}, part(Sprite)));

/**
 * A shooter gets a bullet node, tied to the field spelled `ndBullut`; for others `false` stands in
 * the list of children. Both colliders have melee sizes, for shooters and bosses too.
 */
function unit(type: ComponentClass<ItemTroop>, shoots = false): PrefabDesc {
  return prefab(() =>
    node(
      'unit',
      {},
      part(type, {
        spAni: at('body', Skeleton),
        ndHp: at('ndHp'),
        ndAtt: at('ndAtt', CircleCollider),
        ndAtted: at('ndAtted', CircleCollider),
        disc: at('disc', Sprite),
        parachute: at('parachute'),
        ...(shoots && { ndBullut: at('ndBullet') }),
      }),
      node('disc', {}, part(Sprite)),
      node('parachute', { active: false }),
      node('body', {}, part(Skeleton)),
      node('ndAtt', {}, part(CircleCollider, { radius: SHAPES.melee.reach })),
      node('ndAtted', {}, part(CircleCollider, { radius: SHAPES.melee.body })),
      node('ndHp'),
      shoots && node('ndBullet', {}, part(Sprite)),
    ),
  );
}

/** Bundles for `HeadlessHost`: figures for all soldiers and bosses. */
export function laneContent(): Record<string, MemoryBundle> {
  // Twice as many ids as `battleTables` has soldiers.
  const soldiers = Array.from({ length: 36 }, (_, i) => i + 1);
  // Ids 2, 5, 8 and so on shoot, the same ones that have `ATKType` 2 in `battleTables`.
  const troops = soldiers.map((id) => [
    `soldier/role${id}`,
    id % 3 === 2 ? unit(ItemTroopLong, true) : unit(ItemTroop),
  ]);
  // Four time lines for each of 36 ids make 144 keys, such as `TimeLine1/role5/role5`, and all of
  // them share one figure.
  const figures = soldiers.flatMap((id) =>
    [1, 2, 3, 4].map((cycle) => [`TimeLine${cycle}/role${id}/role${id}`, figure]),
  );
  // One list names prefabs, skeletons and icons, so the three can't drift apart. `boss1` is the
  // one that `battleTables` asks for.
  const bosses = Array.from({ length: 10 }, (_, i) => `boss${i + 1}`);
  const bar = prefab(() => node('HpItem', {}, part(ItemHp, hpParts), ...hpNodes()));
  return {
    Troop: { prefabs: { ...Object.fromEntries(troops), HpItem: bar } },
    TroopAni: { skeletons: Object.fromEntries(figures) },
    TroopAni1: { skeletons: Object.fromEntries(figures) },
    TroopBoss: {
      prefabs: Object.fromEntries(bosses.map((name) => [name, unit(ItemTroop)])),
      skeletons: Object.fromEntries(bosses.map((name) => [name, figure])),
    },
    icon: { frames: Object.fromEntries(bosses.map((name) => [`boss/${name}`, {}])) },
    effect: {
      prefabs: Object.fromEntries(
        ['ImpactWave', 'Back', 'Star', 'Trick', 'Freeze'].map((name) => [name, prefab(() => node(name))]),
      ),
    },
    map: { skeletons: { base: building } },
    audio: {
      sounds: Object.fromEntries(
        [...Object.values(AudioId), ...soldiers.map((id) => `role${id}`)].map((path) => [path, 1]),
      ),
    },
  };
}

/**
 * Both bases have the same build and differ in camp and in the sign of their x.
 */
function base(side: 'own' | 'foe'): NodeDesc {
  const x = side === 'own' ? -LANE.gateX : LANE.gateX;
  const { baseHalf, baseTop, baseBottom, gateY } = LANE;
  // The node stands at `gateY`, so that height is taken off each corner; added back by the node's
  // place, the outline lies between `baseBottom` and `baseTop` on the lane.
  const points = [
    { x: -baseHalf, y: baseBottom - gateY },
    { x: baseHalf, y: baseBottom - gateY },
    { x: baseHalf, y: baseTop - gateY },
    { x: -baseHalf, y: baseTop - gateY },
  ];
  // The area that can be hit and the door are the same outline here.
  return node(
    side,
    { x, y: gateY },
    part(ItemBase, {
      campType: side === 'own' ? EvoluCampType.OurSide : EvoluCampType.Enemy,
      sprDown: at('house', Skeleton),
      sprTop: at('top', Sprite),
      ndAtted: at('outline', PolygonCollider),
      ndDoor: at('outline', PolygonCollider),
      ndOut: at('gate'),
      sprPro: at('hp', Sprite),
      labHp: at('hp/number', Label),
    }),
    node('house', {}, part(Skeleton)),
    node('top', {}, part(Sprite)),
    node('outline', {}, part(PolygonCollider, { points })),
    node('gate'),
    node('hp', {}, part(Sprite), node('number', {}, part(Label))),
  );
}

/** A shop that opens and closes, and counts how often. */
export class TestShop {
  /**
   * Active while the shop is open; it starts out closed.
   */
  readonly node = new Node('shop');
  opened = 0;
  constructor(private readonly ctrl: () => WorldLaneCtrl) {
    this.node.active = false;
  }
  /**
   * Counts each call, even when the shop is open already, and holds the battle until `close`
   * starts it again.
   */
  showShop(): void {
    this.opened++;
    this.node.active = true;
    this.ctrl().setStage(EvoluGameStage.Suspend);
  }
  close(): void {
    this.node.active = false;
    this.ctrl().setStage(EvoluGameStage.Start);
  }
}

/**
 * One object for all views that are opened, its node included. The methods that would draw do
 * nothing, while the fixed icon places give flying gold and meat a goal.
 */
const infoBar = {
  node: new Node('info'),
  init: () => {},
  setVisibleState: () => {},
  updateGold: () => {},
  getGoldIconWorldPos: () => ({ x: 75, y: 1167 }),
  getMuscleIconWorldPos: () => ({ x: 175, y: 1167 }),
};

/** Adds a battle view of the class to the scene, with a shop in place of the board. */
export function openLane<T extends WorldLaneCtrl>(
  type: ComponentClass<T>,
  fields: Partial<WorldLaneCtrl> = {},
): { ctrl: T; shop: TestShop } {
  // Each name is used twice, for a node and for the field that refers to it. `ndScoreAni` is left
  // out, so it stays null and `aniScore` shows nothing. All get a label, which `aniLab` needs on
  // its copies.
  const flying = ['ndGoldAni', 'ndDiamAni', 'ndMuscleAni', 'ndLabAni', 'ndDieAni', 'ndFoodAni'];
  // `ndTroop` has to stay first: its field is called `ndTroopRoot` and is tied by hand, and
  // `slice(1)` skips it when the others are tied to fields of their own name.
  const plain = ['ndTroop', 'ndBullet', 'ndGameInfo', 'ndPreDown', 'btnStart', 'btnLeft', 'btnRight', 'btnPased'];
  const view: Node = instantiate(
    node(
      'view',
      {},
      base('own'),
      base('foe'),
      plain.map((name) => node(name)),
      node('btnVideoSpeed', {}, node('layout', {}, node('sprIcon'), node('labTime', {}, part(Label)))),
      node('title', {}, node('labName', {}, part(Label))),
      node('upgradeAni', {}, part(Skeleton)),
      node(
        'boss',
        {},
        part(ItemHpBoss, {
          sprPro1: at('own', Sprite),
          sprPro2: at('foe', Sprite),
          sprPro3: at('rest', Sprite),
          labHp: at('labHp', Label),
          sprIcon: at('sprIcon', Sprite),
        }),
        ...hpNodes(),
        node('labHp', {}, part(Label)),
        node('sprIcon', {}, part(Sprite)),
      ),
      node(
        'effects',
        {},
        part(EvoluGameEffectCtrl, {
          ...Object.fromEntries(flying.map((name) => [name, at(name)])),
          pictures: { hit: null, crit: null, dust: null, ghost: null } as never,
        }),
        flying.map((name) => node(name, {}, part(Label))),
      ),
      part(type as ComponentClass<WorldLaneCtrl>, {
        ndOurSideBase: at('own', ItemBase),
        ndEnemyBase: at('foe', ItemBase),
        ndTroopRoot: at('ndTroop'),
        ...Object.fromEntries(plain.slice(1).map((name) => [name, at(name)])),
        btnVideoSpeed: at('btnVideoSpeed'),
        labName: at('title/labName', Label),
        upgradeAni: at('upgradeAni', Skeleton),
        ndBossHp: at('boss', ItemHpBoss),
        ndEffectCtrl: at('effects', EvoluGameEffectCtrl),
      }),
    ),
  );
  // The class was given to the root node above, so the component is there.
  const ctrl = view.getComponent(type)!;
  const shop = new TestShop(() => ctrl);
  // Set before the view joins the scene, so that the bar and the shop are in place from its first
  // moment there. `fields` comes last and wins: a test that passes its own `gearShop` gets back a
  // `shop` that the view doesn't use.
  Object.assign(ctrl, { GameTopInfoCtrl: infoBar, gearShop: shop, ...fields });
  engine.canvas.addChild(view);
  return { ctrl, shop };
}
