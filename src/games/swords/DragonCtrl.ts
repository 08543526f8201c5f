/*
 * Draws the dragon from the state that the game keeps, and changes nothing in that state. The game
 * reports through `dragonView` when a dragon comes or goes, when a unit is struck and when one
 * dies; everything else is read anew in `lateUpdate`, which makes missing nodes and moves those
 * that exist. `boxes` and `fires` tie the game's units and walls to their nodes by identity.
 * Places of the dragon count from the middle of his spiral, so they need the camera's place added
 * to become places in the world. `GameSpawnCtrl` must have made the game before `onLoad` runs
 * here.
 */
import { engine, instantiate, type Node, type Prefab, Skeleton, tween, type Vec2 } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { breath } from './breath';
import { Candles } from './Candles';
import { DragonBody } from './DragonBody';
import { DragonHpCtrl } from './DragonHpCtrl';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { HitNumber } from './HitNumber';
import { RSD_AudioId } from './RSD_Configs';
import { Dragon, type Edge, SEGMENTS, type TrailPoint, type Unit, type Wall } from './rules/Dragon';
import { boxesMeet } from './rules/outline';
import { SIZES } from './rules/sizes';
import { Wood } from './rules/Wood';

/** The head and the tail are drawn a little smaller than they are. */
const SIZE = 0.8;
/** Angle and vertical scale of the tail by the way it lies. */
const TAIL: Readonly<Record<Edge, readonly [angle: number, scaleY: number]>> = {
  0: [90, -SIZE],
  1: [0, SIZE],
  2: [-90, SIZE],
  3: [180, -SIZE],
};
/**
 * Seconds between two looks at the trees, and how far from the head they are searched.
 */
const SHAKE = { every: 0.5, radius: 150 };
/** Seconds from one burst to the next. */
const BURST = 0.02;
/** The way out of empty pyjamas: up to the player's eyes, and away over the window's edge. */
const SENT_OFF = { up: 230, near: 1.7, rise: 0.45, stays: 0.2, away: 0.5 };
const CANDLES_OUT = 0.6;
/** A long one is made of short ones. */
const SHAKES = { count: 5, every: 0.12 };

/** Shows the dragon, his fire and what becomes of him. Its layers stand where the middle of his spiral is. */
export class DragonCtrl extends BaseCtrl {
  static instance: DragonCtrl;

  dragonHeadPrefab!: Prefab;
  dragonBodyPrefab!: Prefab;
  dragonTailPrefab!: Prefab;
  /** With treasure, and without. */
  dragonBoxPrefab!: Prefab;
  dragonHPPrefab!: Prefab;
  dragonDestroyPrefab!: Prefab;
  /** Along an upper or lower edge, and along a side. */
  fire1!: Prefab;
  fire2!: Prefab;
  hit_num!: Prefab;
  feathers!: Prefab;
  fireListNode!: Node;
  dragonHP!: Node;
  /** In front of everybody. */
  numbers!: Node;
  /** Over all boxes. */
  headLayer!: Node;
  dragonBombNode!: Node;

  private head: Node | null = null;
  private tail: Node | null = null;
  private readonly boxes = new Map<Unit, DragonHpCtrl>();
  private readonly fires = new Map<Wall, Candles>();
  private readonly bursts: Skeleton[] = [];
  /** Each unit has another cloth. */
  private colorIndex = 0;

  private get dragon(): Dragon | null {
    return GameSpawnCtrl.instance.game.dragon;
  }

  /**
   * What is emptied for a new dragon. `dragonBombNode` is left out, because its bursts are made
   * once and used again.
   */
  private get layers(): Node[] {
    return [this.node, this.dragonHP, this.headLayer, this.fireListNode];
  }

  override onLoad(): void {
    DragonCtrl.instance = this;
    GameSpawnCtrl.instance.game.dragonView = {
      changed: () => this.setDragonInfomation(),
      struck: (unit, damage, isCrit) => this.strike(unit, damage, isCrit),
      died: (unit, places) => this.bury(unit, places),
    };
    // One burst for each segment a unit can have, since `bury` picks them by the segment's index.
    // They are hidden when their clip ends, not destroyed.
    for (let i = 0; i < SEGMENTS; i++) {
      const burst = this.dragonBombNode.addChild(instantiate(this.dragonDestroyPrefab));
      burst.active = false;
      const puppet = burst.getComponent(Skeleton)!;
      puppet.onComplete(() => {
        burst.active = false;
      });
      this.bursts.push(puppet);
    }
    this.schedule(() => this.shakeTrees(), SHAKE.every);
  }

  private setDragonInfomation(): void {
    if (this.dragon) this.welcome();
    else this.sendOff();
    // Cleared last, because `sendOff` still goes through the fires. The keys belong to the old
    // dragon and would never be found again.
    this.boxes.clear();
    this.fires.clear();
  }

  /** Nothing is left of the last one, and the layers lie round the window's present middle. */
  private welcome(): void {
    for (const layer of this.layers) layer.destroyAllChildren();
    this.tail = null;
    const { camera } = GameSpawnCtrl.instance.game;
    // The bursts' layer moves along too, though it keeps its children, so that the places given to
    // `bury` fit it.
    for (const layer of [...this.layers, this.dragonBombNode]) layer.setPosition(camera);
    this.head = this.headLayer.addChild(instantiate(this.dragonHeadPrefab));
  }

  /** The last pillow has burst. The child already walks on, and all of this happens over its head. */
  private sendOff(): void {
    const { role, camera } = GameSpawnCtrl.instance.game;
    // From the world into the head's layer: a child at (300, 100) with the camera at (280, 60)
    // gives (20, 270), which is 230 above its own place.
    const place = { x: role.x - camera.x, y: role.y - camera.y + SENT_OFF.up };
    this.head!.getComponentInChildren(Skeleton)!.setAnimation(0, 'pulled', true);
    // The tail is missing if it was never shown. Both parts destroy themselves at the end of their
    // flight, so `lateUpdate` must not touch them, and it returns early without a dragon.
    for (const part of [this.head, this.tail]) if (part) throwOut(part, place);
    for (const { node } of this.fires.values())
      tween(node)
        .to(CANDLES_OUT, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    const feathers = this.numbers.addChild(instantiate(this.feathers));
    feathers.setPosition(role.x, role.y + engine.view.height / 2);
    AudioMgr.getInstance().playEffectFree(RSD_AudioId.gong);
    // Five short ones, at 0, 0.12, 0.24, 0.36 and 0.48 seconds.
    for (let i = 0; i < SHAKES.count; i++) this.scheduleOnce(() => SdkMgr.getInstance().shark(), SHAKES.every * i);
  }

  override lateUpdate(): void {
    const { dragon } = this;
    if (!dragon) return;
    this.showHead(dragon);
    // The index is the unit's present place in the row, from which its parts are worked out, so it
    // has to be taken afresh each frame.
    dragon.units.forEach((unit, index) => {
      if (unit.segments) this.showUnit(dragon, unit, index);
    });
    if (dragon.hasTail) this.showTail(dragon);
    for (const wall of dragon.walls) this.showFire(wall);
  }

  private showHead(dragon: Dragon): void {
    const head = this.head!;
    const { x, y, edge } = dragon.head;
    head.setPosition(x, y);
    head.scaleX = edge === 3 ? -SIZE : SIZE;
    const puppet = head.getComponentInChildren(Skeleton)!;
    const clip = dragon.isGoBack ? 'pulled' : 'idle';
    // Set only on a change; otherwise the clip would begin again in each frame and never get
    // beyond its start.
    if (puppet.current !== clip) puppet.setAnimation(0, clip, true);
  }

  private showUnit(dragon: Dragon, unit: Unit, index: number): void {
    const box = this.boxes.get(unit) ?? this.addBox(unit);
    const { bodyList } = box;
    // Segments are added as the unit gets them, and bodies are never taken out here; they go all
    // together in `bury`.
    while (bodyList.length < unit.segments) bodyList.push(this.addBody(box));
    for (let i = 0; i < bodyList.length; i++) {
      const part = Dragon.partOf(index, i);
      bodyList[i]!.scale = breath(part, engine.time);
      put(bodyList[i]!, dragon.place(part));
    }
    const middle = dragon.place(Dragon.partOf(index));
    put(box.node, middle);
    // Only a middle that has a place has a direction; a hidden box keeps its last one.
    if (middle) box.turn(dragon.lies(middle));
  }

  private addBox(unit: Unit): DragonHpCtrl {
    const node = this.dragonHP.addChild(instantiate(unit.treasure ? this.dragonBoxPrefab : this.dragonHPPrefab));
    const box = node.getComponent(DragonHpCtrl)!;
    // The index runs on from dragon to dragon and may exceed the number of cloths, as `DragonBody`
    // wraps it round.
    box.init(unit, this.colorIndex++);
    this.boxes.set(unit, box);
    return box;
  }

  private addBody(box: DragonHpCtrl): Node {
    const body = this.addPart(this.dragonBodyPrefab);
    body.getComponent(DragonBody)!.init(box.colorIndex);
    return body;
  }

  /** Under those that were there before. */
  private addPart(prefab: Prefab): Node {
    const part = this.node.addChild(instantiate(prefab));
    part.setSiblingIndex(0);
    return part;
  }

  private showTail(dragon: Dragon): void {
    this.tail ??= this.addPart(this.dragonTailPrefab);
    // One unit beyond the last, first segment: the place right behind the whole row.
    const place = dragon.place(Dragon.partOf(dragon.units.length, 0));
    put(this.tail, place);
    if (!place) return;
    const [angle, scaleY] = TAIL[dragon.lies(place)];
    this.tail.angle = angle;
    this.tail.scaleY = scaleY;
  }

  private showFire(wall: Wall): void {
    const { lap, edge, length } = wall;
    // Looked up by the wall object itself, so each wall gets its candles once, while place and
    // length are brought up to date in every frame.
    let fire = this.fires.get(wall);
    if (!fire) {
      const look = this.fireListNode.addChild(instantiate(edge % 2 === 1 ? this.fire1 : this.fire2));
      look.name = `fireNode${lap}_${edge}`;
      fire = look.getComponent(Candles)!;
      this.fires.set(wall, fire);
    }
    fire.node.setPosition(wall.x, wall.y);
    fire.show(edge, length);
  }

  private strike(unit: Unit, damage: number, isCrit: boolean): void {
    const box = this.boxes.get(unit);
    // A unit that has not been drawn yet has no box, and its hit is not shown.
    if (!box) return;
    box.setHurt();
    const number = this.numbers.addChild(instantiate(this.hit_num));
    // The number hangs in its own layer and not in the box, so it outlives a unit that bursts at
    // the same blow.
    number.setPosition(this.numbers.toLocal(box.node.worldPosition));
    number.getComponent(HitNumber)!.show(damage, isCrit);
  }

  /** A unit bursts, segment by segment. */
  private bury(unit: Unit, places: readonly (Vec2 | null)[]): void {
    const box = this.boxes.get(unit);
    // Forgotten at once, so later hits find nothing. A unit still in the dragon's row with
    // segments would get a new box in the next frame.
    this.boxes.delete(unit);
    // The bodies hang in this node and not under the box, so destroying the box would leave them
    // behind.
    for (const body of box?.bodyList ?? []) body.getComponent(DragonBody)!.die();
    box?.node.destroy();
    SdkMgr.getInstance().shark();
    places.forEach((place, i) => {
      const burst = this.bursts[i]!;
      // A segment without a place is passed over but keeps its turn: the one with index 3 bursts
      // after 0.06 seconds either way.
      if (!place) return;
      burst.node.setPosition(place);
      this.scheduleOnce(() => {
        burst.node.active = true;
        burst.setAnimation(0, 'animation');
      }, BURST * i);
    });
  }

  /** Trees that the head brushes against. */
  private shakeTrees(): void {
    const { game } = GameSpawnCtrl.instance;
    if (!game.dragon || !(game.isFighting || game.chooseBuff)) return;
    const { head } = game.dragon;
    // From the spiral's middle into the world, where the trees are: a head at (-100, 40) with the
    // camera at (500, 200) is at (400, 240).
    const place = { x: head.x + game.camera.x, y: head.y + game.camera.y };
    const box = { ...place, halfX: SIZES.head.x / 2, halfY: SIZES.head.y / 2 };
    // The radius gives a rough choice, and the boxes then decide whether the head really touches
    // the tree.
    for (const tree of game.wood.getTreesNearPlayer(place, SHAKE.radius))
      if (boxesMeet(box, Wood.boxOf(tree))) GameSpawnCtrl.instance.lookOf(tree)?.shake();
  }
}

/**
 * A mirrored part has side -1: it stays mirrored while it grows, then flies to the left and spins
 * the other way. `up` is taken off again at the end, so the part finishes one window's height
 * above the child.
 */
function throwOut(part: Node, { x, y }: Vec2): void {
  const { up, near, rise, stays, away } = SENT_OFF;
  const side = Math.sign(part.scaleX);
  const { width, height } = engine.view;
  tween(part)
    .to(rise, { x, y, angle: 0, scaleX: near * side, scaleY: near }, { easing: 'backOut' })
    .delay(stays)
    .to(away, { x: x + (side * width) / 2, y: y + height - up, angle: -540 * side }, { easing: 'quadIn' })
    .call(() => part.destroy())
    .start();
}

/** Parts without a place wait outside. */
function put(node: Node, place: TrailPoint | null): void {
  // Hidden and not destroyed, since the part may get a place in a later frame.
  node.active = place !== null;
  if (place) node.setPosition(place.x, place.y);
}
