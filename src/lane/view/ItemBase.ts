import {
  type Label,
  type Node,
  type PolygonCollider,
  type Skeleton,
  type Sprite,
  type SpriteFrame,
  Widget,
} from '@/engine';
import { AudioMgr, BaseCtrl, HEARD_ONCE } from '@/framework';
import { AudioId, EvoluParameter, type HomeRow } from '@/player';
import { LANE_ART, type LaneArt } from '../LaneArt';
import type { SideBase } from '../rules/SideBase';
import { EvoluCampType } from '../types';
import { quake } from './quake';

/** Seconds that a building without an animation takes to fall. */
const FALL = 1;
const SHAKE = { width: 5, seconds: 0.2, speed: 70 };
/** Shares of the hit points from which on the building shows cracks. */
const CRACKS = [0.66, 0.33];
/** The bar of a base that is nearly down beats like a heart. */
const BEAT = { share: 0.33, swell: 0.12, speed: 7 };
/** Seconds between two beats that are heard, of the own base only: every second one that is seen. */
const HEARTBEAT = (2 * Math.PI) / BEAT.speed;

/** Shows the home of a side: the building of its age, its hit points, its damage and its fall. */
export class ItemBase extends BaseCtrl {
  /** The building; one skin per age. */
  sprDown!: Skeleton;
  /** Its upper layer, for ages that have one. */
  sprTop!: Sprite;
  ndAtted!: PolygonCollider;
  ndDoor!: PolygonCollider;
  /** The gate. */
  ndOut!: Node;
  sprPro!: Sprite;
  labHp!: Label;
  campType = EvoluCampType.OurSide;
  /** Laid over the building, the worse the later. */
  cracks: Sprite | null = null;
  crackPictures: SpriteFrame[] = [];

  /** Of its damage. */
  private stage = 0;
  private cfg: HomeRow | null = null;
  private base: SideBase | null = null;
  private lane!: Node;
  private art = LANE_ART;
  private shaking = 0;
  private isNearlyDown = false;
  private beats = 0;

  /** Takes over the rules' side; `lane` is the node of lane space. */
  bind(base: SideBase, lane: Node, art: LaneArt): void {
    this.base = base;
    this.lane = lane;
    this.art = art;
    base.gate = lane.toLocal(this.getOutWpos());
    base.outline = this.getAttedPoint().map((point) => lane.toLocal(point));
  }

  initSkin(row: HomeRow | undefined): void {
    if (this.cfg) this.stand();
    this.showHp(false);
    if (!row || (this.cfg && row.line === this.cfg.line && row.age === this.cfg.age)) return;
    this.cfg = row;
    this.sprDown.skin = row.sprDown;
    this.stand();
    this.upPos();
    if (row.sprTop) {
      this.loadSpriteFrame(this.art.bases, row.sprTop, (frame) => {
        if (this.cfg === row) this.sprTop.frame = frame;
      });
    }
  }

  private stand(): void {
    this.sprDown.node.active = true;
    this.sprDown.setAnimation(0, 'default');
    this.sprTop.node.active = !!this.cfg?.sprTop;
    this.showCracks(1);
  }

  /** No building stands here. */
  hide(): void {
    this.sprDown.node.active = this.sprTop.node.active = false;
    this.showCracks(1);
  }

  /** Aligns the base with the window again; the building follows, wherever its nodes are. */
  upPos(): void {
    this.getComponent(Widget)?.apply();
    const place = this.node.worldPosition;
    this.sprDown.node.worldPosition = place;
    this.sprTop.node.worldPosition = place;
  }

  showHp(show: boolean): void {
    this.bar.active = show;
  }

  setHp(hp: number): void {
    this.base?.setHp(hp);
  }

  /** The rules gave the base new hit points; 0 stands for no base. */
  refresh(): void {
    this.showHp(this.base!.hpMax !== 0);
    this.showHit(false);
  }

  showHit(shakes = true): void {
    const { hp, hpMax } = this.base!;
    const share = hpMax > 0 ? Math.min(Math.max(hp / hpMax, 0), 1) : 1;
    this.sprPro.fillRange = share;
    this.labHp.text = String(Math.round(hp));
    this.showCracks(share);
    this.isNearlyDown = share > 0 && share <= BEAT.share;
    if (!this.isNearlyDown) this.bar.scale = 1;
    if (shakes) this.shaking = SHAKE.seconds;
  }

  private get bar(): Node {
    return this.labHp.node.parent!;
  }

  private showCracks(share: number): void {
    if (!this.cracks) return;
    const stage = CRACKS.filter((limit) => share <= limit).length;
    if (stage > this.stage && share > 0)
      AudioMgr.getInstance().playEffectFree(AudioId.crack, EvoluParameter.EffectVolume, HEARD_ONCE);
    this.stage = stage;
    this.cracks.node.active = stage > 0;
    if (stage > 0) this.cracks.frame = this.crackPictures[stage - 1] ?? null;
  }

  override update(dt: number): void {
    if (this.isNearlyDown && this.base?.lane?.isRunning) {
      const heard = Math.floor(this.beats / HEARTBEAT);
      this.beats += dt;
      if (Math.floor(this.beats / HEARTBEAT) > heard && this.campType === EvoluCampType.OurSide)
        AudioMgr.getInstance().playEffectFree(AudioId.heartbeat, EvoluParameter.EffectVolume, HEARD_ONCE);
      this.bar.scale = 1 + BEAT.swell * Math.abs(Math.sin(this.beats * BEAT.speed)) ** 3;
    }
    if (this.shaking <= 0) return;
    this.shaking = Math.max(this.shaking - dt, 0);
    const { width, seconds, speed } = SHAKE;
    const away = width * (this.shaking / seconds) * Math.sin(this.shaking * speed);
    this.sprDown.node.worldPosition = { x: this.node.worldX + away, y: this.node.worldY };
  }

  /** The building falls; `done` comes when it is down. */
  fall(done: () => void): void {
    AudioMgr.getInstance().playEffectFree(AudioId.base, EvoluParameter.EffectVolume, HEARD_ONCE);
    this.sprDown.setAnimation(0, 'animation');
    this.sprTop.node.active = false;
    if (this.cracks) this.cracks.node.active = false;
    quake();
    this.scheduleOnce(done, this.sprDown.duration('animation') || FALL);
  }

  getOutWpos(): { x: number; y: number } {
    return this.ndOut.worldPosition;
  }

  /** Where it is attacked: skills that cross the lane begin and end there. */
  getAttWpos(): { x: number; y: number } {
    return this.lane.toWorld(this.base!.gate);
  }

  /** The two places where gold bursts out of it. */
  getGoldWpos1(): { x: number; y: number } {
    return this.lane.toWorld(this.base!.leaks[0]);
  }

  getGoldWpos2(): { x: number; y: number } {
    return this.lane.toWorld(this.base!.leaks[1]);
  }

  getAttedPoint(): readonly { x: number; y: number }[] {
    return this.ndAtted.worldPoints();
  }

  /** World place of words over the base. */
  getHpWpos(): { x: number; y: number } {
    return this.node.toWorld({ x: 0, y: 170 });
  }
}
