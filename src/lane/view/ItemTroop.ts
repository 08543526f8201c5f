import {
  type CircleCollider,
  instantiate,
  Node,
  type Prefab,
  Skeleton,
  type SkeletonData,
  type Sprite,
  type SpriteFrame,
  stopTweens,
  tween,
  type Vec2,
} from '@/engine';
import { BaseCtrl } from '@/framework';
import { LANE } from '../layout';
import { FOLLOW_THROUGH, type Troop } from '../rules/Troop';
import type { Way } from '../rules/ways';
import { EvoluCampType, EvoluTroopStateType } from '../types';
import type { ItemHp } from './ItemHp';
import type { ItemTroopSkin } from './ItemTroopSkin';

const { AttackIng, AttackAfter, Die } = EvoluTroopStateType;
const WHITE = 0xffffff;
/** A hit lights a unit up, and leaves its side's colours. */
const STRUCK = 0xffb3a6;
const FLASH = 0.1;
const RAGE = 0xff8a70;
const RAGE_LIGHT = 0xffd2c4;
/** Seconds in which a raging unit cools down. */
const COOLING = 0.15;
/** Free space between a figure's head and its bar. */
const BAR_GAP = 10;
const FIGURE_HEIGHT = 150;
/** Height of the parachute's canopy over the picture's middle. */
const CANOPY = 56;
/** Pixels per second at which a unit steps into its row. */
const SIDESTEP = 90;
/** A unit is drawn by one percent larger for so many pixels that it stands nearer. */
const NEARER = 7;
/** Degrees by which a pushed unit leans back. */
const LEAN = 20;
/** A victory dance: the weapon is up at this share of a blow, and every hop ends with a turn. */
const DANCE = { height: 30, seconds: 0.16, times: 6, raised: 0.36 };
/** Pixels by which a blow throws a figure back, and its own blow forwards; a shot kicks. They come back at this pace. */
const JOLT = { hit: -10, blow: 12, shot: -7, back: 80 };
/** The last blow throws a unit off its feet; who rides or drives is only shoved. */
const THROW = { far: 42, high: 30, seconds: 0.32, heavy: 0.35 };
const HEAVY = 3;

const approach = (from: number, to: number, step: number): number =>
  Math.abs(to - from) <= step ? to : from + Math.sign(to - from) * step;

/** Shows a soldier or an enemy. All that it does is decided by its `Troop`. */
export class ItemTroop extends BaseCtrl {
  /** The figure. */
  spAni: Skeleton | null = null;
  /** Takes the figure's place where a unit is drawn picture by picture. */
  skinAni: ItemTroopSkin | null = null;
  /** Holds the bar, above the head. */
  ndHp!: Node;
  /** Reach and body, for the eyes of whoever tunes them. */
  ndAtt!: CircleCollider;
  ndAtted!: CircleCollider;
  /** Under the feet, in the colour of the side: own, enemy. */
  disc!: Sprite;
  discs: SpriteFrame[] = [];
  parachute!: Node;
  /** Made when the unit is first hurt, and kept. */
  hpctrl: ItemHp | null = null;
  /** Seconds of battle per second. */
  private speed = 1;

  troop!: Troop;
  private aniStateName = '';
  /** What the present animation was chosen for. */
  private state = EvoluTroopStateType.Move;
  private swings = 0;
  private isIdle = false;
  private isHalted = false;
  private isStale = true;
  private flash = 0;
  private isRaging = false;
  /** 1 red-hot, 0 as red as a raging unit stays. */
  private glow = 0;
  /** Height of the unit's row. */
  private row = 0;
  private _colour = WHITE;
  /** How far behind its place it is drawn, and should be: a crowd stands in ranks. */
  private back = 0;
  rank = 0;
  /** Which file of the crowd it belongs to. */
  file = 0;
  /** How far the figure is from its place, for the moment of a blow. */
  private jolt = 0;
  private ice: Node | null = null;
  private doll: Node | null = null;

  /** A new life for a node that may come from a pool. */
  show(troop: Troop, figure: SkeletonData | null, row: number, speed: number): void {
    const isOwn = troop.campType === EvoluCampType.OurSide;
    this.troop = troop;
    this.row = row;
    this.back = this.rank = 0;
    this._colour = WHITE;
    this.speed = speed;
    this.isStale = true;
    this.aniStateName = '';
    this.swings = this.flash = this.jolt = 0;
    this.isRaging = false;
    this.glow = 0;
    this.node.opacity = 255;
    this.node.zIndex = 0;
    this.node.setPosition(troop.x, troop.y);
    this.disc.frame = this.discs[isOwn ? 0 : 1];
    this.disc.node.opacity = 255;
    this.parachute.active = false;
    if (this.hpctrl) this.hpctrl.node.active = false;
    if (this.spAni) {
      this.spAni.data = figure;
      this.spAni.skin = isOwn ? 'own' : 'enemy';
      this.spAni.paused = false;
      this.spAni.node.active = !this.skinAni;
      this.spAni.node.setPosition(0, 0);
      this.spAni.node.scaleX = this.spAni.node.scaleY;
      this.spAni.node.tint = WHITE;
    }
    if (this.body) {
      stopTweens(this.body);
      this.body.angle = 0;
    }
    const top = (figure?.height || FIGURE_HEIGHT) * this.size;
    this.ndHp.setPosition(0, top + BAR_GAP);
    this.parachute.y = top - CANOPY * this.parachute.scaleY;
    this.ndHp.setScale(troop.side, 1);
    this.ndAtt.radius = troop.reach;
    this.ndAtted.radius = troop.body;
    this.sync(0);
  }

  /** What is seen of it. */
  private get body(): Node | null {
    return (this.skinAni ?? this.spAni)?.node ?? null;
  }

  /** How large the figure stands on the lane. */
  protected get size(): number {
    return LANE.figure;
  }

  set isCrowdedOut(isOut: boolean) {
    this.node.opacity = isOut ? 0 : 255;
  }

  get colour(): number {
    return this._colour;
  }

  /** While no hit and no rage colours it. */
  set colour(colour: number) {
    if (colour === this._colour) return;
    this._colour = colour;
    if (this.flash <= 0 && !this.isRaging) this.setAniColor(colour);
  }

  /** Lane place over the head, where numbers and words begin. */
  headPoint(): { x: number; y: number } {
    return { x: this.node.x, y: this.node.y + this.ndHp.y * this.troop.scale };
  }

  /** Lane place of the feet. */
  getWpos(): Vec2 {
    return { x: this.node.x, y: this.node.y };
  }

  /** World place of the bar. */
  getHpWpos(): Vec2 {
    return this.ndHp.worldPosition;
  }

  /** World place from which what it leaves behind flies off. */
  getIconWorldPos(): Vec2 {
    return this.node.parent!.toWorld(this.headPoint());
  }

  /** World place from which its reach is measured. */
  getAttWpos(): Vec2 {
    return this.ndAtt.node.worldPosition;
  }

  getAttCir(): ReturnType<CircleCollider['worldCircle']> {
    return this.ndAtt.worldCircle();
  }

  getAttedCir(): ReturnType<CircleCollider['worldCircle']> {
    return this.ndAtted.worldCircle();
  }

  /** Follows the unit, in every frame. */
  sync(dt: number): void {
    const { troop } = this;
    if (troop.route) this.ride(troop.route);
    else this.stand(dt);
    this.animate();
    if (this.jolt !== 0) {
      this.jolt = approach(this.jolt, 0, JOLT.back * dt);
      if (this.spAni) this.spAni.node.x = this.jolt;
    }
    if (this.flash > 0) {
      this.flash -= dt;
      if (this.flash <= 0) this.dye(this.isRaging);
    } else if (this.glow > 0) {
      this.glow = Math.max(this.glow - dt / COOLING, 0);
      this.setAniColor(this.glow > 0 ? RAGE : RAGE_LIGHT);
    }
  }

  private ride({ size, grows: [from, to], isDropped }: Way): void {
    const { troop, node } = this;
    const grown = Math.min(Math.max((troop.y - from) / (to - from), 0), 1);
    const scale = troop.scale * (size + (1 - size) * grown);
    node.setPosition(troop.x, troop.y);
    node.setScale(scale, scale);
    this.disc.node.active = false;
    this.parachute.active = isDropped && troop.y < from;
    if (this.parachute.active) node.angle = 5 * Math.sin(troop.y / 40);
  }

  private stand(dt: number): void {
    const { troop, node, row, rank } = this;
    if (this.parachute.active || !this.disc.node.active) {
      this.parachute.active = false;
      this.disc.node.active = true;
      node.angle = 0;
    }
    const step = this.isHalted || troop.isFrozen ? 0 : SIDESTEP * dt;
    this.back = approach(this.back, rank, step);
    node.setPosition(troop.x - troop.side * this.back, approach(node.y, row, step));
    const scale = troop.scale * (1 + (LANE.middle - row) / NEARER / 100);
    node.setScale(troop.side * scale, scale);
  }

  /** Its own blow falls. */
  strike(): void {
    this.jolt = this.troop.cfg.shoots ? JOLT.shot : JOLT.blow;
  }

  /** Beaten. Backwards is -x for both sides: an enemy's node is mirrored. */
  drop(): void {
    const body = this.spAni?.node;
    if (!body) return;
    const { far, high, seconds, heavy } = THROW;
    const share = this.troop.cfg.kind === HEAVY ? heavy : 1;
    const way = (step: Partial<Node>, time: number, easing: 'quadIn' | 'quadOut') =>
      tween<Node>().by(time, step, { easing });
    this.jolt = 0;
    this.disc.node.opacity = 0;
    tween(body)
      .parallel(
        way({ x: -share * far }, seconds, 'quadOut'),
        way({ y: share * high }, seconds / 2, 'quadOut').by(seconds / 2, { y: -share * high }, { easing: 'quadIn' }),
      )
      .start();
  }

  /** Chooses the animation when the unit begins something else. */
  private animate(): void {
    const { troop } = this;
    const isIdle = troop.isWaiting || troop.isRiding;
    if (troop.state === this.state && troop.swings === this.swings && isIdle === this.isIdle && !this.isStale) return;
    const { state } = troop;
    if (state === Die) this.playAnimation('die', false);
    else if (state === AttackIng || state === AttackAfter) {
      this.playAnimation('attack', false, troop.swings !== this.swings);
    } else this.playAnimation(isIdle ? 'idle' : 'move', true);
    this.state = state;
    this.swings = troop.swings;
    this.isIdle = isIdle;
    this.isStale = false;
    this.setPace();
  }

  /** The figure strikes when the blow falls, however long the unit winds up. */
  private setPace(): void {
    const { troop, spAni, state } = this;
    if (!spAni) return;
    let pace = troop.isFrozen && state !== Die ? 0 : this.speed;
    if (state === AttackIng || state === AttackAfter) {
      const length = spAni.duration('attack');
      const blow = spAni.data?.clips.attack?.events[0]?.t ?? length / 2;
      pace *= state === AttackIng ? blow / troop.attackConstTime : (length - blow) / FOLLOW_THROUGH;
    }
    spAni.timeScale = pace;
  }

  /** The battle stands still; when it goes on, the unit remembers what it did. */
  rest(): void {
    this.playAnimation('idle', true);
    this.isStale = true;
    this.jolt = 0;
    if (!this.spAni) return;
    this.spAni.timeScale = this.troop.isFrozen ? 0 : this.speed;
    this.spAni.node.x = 0;
  }

  /** Beaten with its base. */
  faint(delay: number): void {
    const { troop } = this;
    this.rest();
    if (troop.isRiding) return;
    if (this.hpctrl) this.hpctrl.node.active = false;
    this.scheduleOnce(() => {
      if (troop !== this.troop) return;
      if (this.spAni) this.spAni.timeScale = this.speed;
      this.playAnimation('die', false);
      this.drop();
    }, delay);
  }

  /** Hops for joy, weapon up, and turns about. */
  cheer(delay: number): void {
    this.rest();
    const { spAni } = this;
    if (!spAni) return;
    const { height, seconds, times, raised } = DANCE;
    const { node } = spAni;
    const dance = tween<Node>();
    for (const way of [-1, 1]) {
      dance
        .to(seconds, { y: height }, { easing: 'quadOut' })
        .set({ scaleX: way * node.scaleY })
        .to(seconds, { y: 0 }, { easing: 'quadIn' })
        .delay(seconds / 2);
    }
    tween(node)
      .delay(delay)
      .call(() => this.playAnimation('attack', false))
      .delay((raised * spAni.duration('attack')) / this.speed)
      .call(() => {
        spAni.paused = true;
      })
      .repeat(times, dance)
      .start();
  }

  setAniTimeScale(speed: number): void {
    this.speed = speed;
    this.setPace();
  }

  playAnimation(name: string, loop: boolean, force = false): void {
    if (name === this.aniStateName && !force) return;
    this.aniStateName = name;
    if (this.skinAni) this.skinAni.play(name);
    else if (this.spAni?.data) this.spAni.setAnimation(0, name, loop);
    if (name === 'die') this.doll?.getComponentInChildren(Skeleton)?.setAnimation(0, name);
  }

  setAniState(paused: boolean): void {
    this.isHalted = paused;
    if (this.skinAni) this.skinAni.setPaused(paused);
    else if (this.spAni) this.spAni.paused = paused;
  }

  setAniColor(colour: number): void {
    const { body } = this;
    if (body) body.tint = colour;
  }

  /** Between two hits a unit has its own colours. One that rages glows, and cools down to a red that one can look at. */
  dye(isRaging: boolean): void {
    this.isRaging = isRaging;
    this.glow = isRaging ? 1 : 0;
    this.setAniColor(isRaging ? RAGE : this.colour);
  }

  /** A hit lights the body up. */
  struck(): void {
    if (this.troop.isFrozen) return;
    this.setAniColor(STRUCK);
    this.flash = FLASH;
    this.jolt = JOLT.hit;
  }

  /** Blown off its feet, nearly. */
  lean(on: boolean): void {
    if (!this.body) return;
    tween(this.body)
      .to(on ? 0.05 : 0.15, { angle: on ? LEAN : 0 })
      .start();
  }

  /** A block of ice around the body. */
  freeze(on: boolean, ice: Prefab): void {
    this.setPace();
    if (on && !this.ice) {
      this.ice = this.node.addChild(new Node('ice'));
      this.ice.addChild(instantiate(ice));
    }
    if (!this.ice) return;
    this.ice.active = on;
    this.ice.scale = Math.max(1, (this.ndHp.y - BAR_GAP) / (FIGURE_HEIGHT * LANE.figure));
  }

  /** A doll goes in place of the figure. */
  disguise(on: boolean, doll: Prefab): void {
    this.doll?.destroy();
    this.doll = on ? this.node.addChild(instantiate(doll)) : null;
    const { body } = this;
    if (body) body.active = !on;
  }

  /** Something to draw lies in the hand of a unit that shoots. */
  get shot(): SpriteFrame | null {
    return null;
  }
}
