import { type Node, type Skeleton, SkeletonData, type Sprite, SpriteFrame, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { AudioId, type SoldierRow } from '@/player';
import type { AgeWorld } from './AgeWorld';

/** Of the figure, in the head's space. */
const HEIGHT = 128;
const LARGEST = 0.72;
const HOP = 18;
/** How high above his plate a new soldier comes from. */
const LEAP = 150;

/** `serving` soldiers stand there in person; of others one sees the head. */
export type Presence = 'serving' | 'following' | 'locked';

/** A soldier on his plate. */
export class SoldierHead extends BaseCtrl {
  icon!: Sprite;
  figure!: Skeleton;
  lock: Node | null = null;
  /** Flashes around somebody new. */
  glow: Node | null = null;
  /** The place of the present figure's feet. */
  private ground: number | null = null;
  /** On his way here, and whether he will cheer then. */
  private isComing = false;
  private isGlad = false;
  private isNew = false;
  private shown = '';

  show({ player, tables }: AgeWorld, soldier: SoldierRow, presence: Presence): void {
    const line = player.getUserData().getTimeLineNum(true);
    const name = `${line}/${soldier.id}/${presence}`;
    if (name === this.shown) return;
    this.shown = name;
    const art = tables.getTroopTimeResCfg(line, soldier.id);
    const { icon, figure, lock } = this;
    const isWanted = () => name === this.shown;
    icon.grey = presence === 'locked';
    if (lock) lock.active = presence === 'locked';
    this.isComing = presence === 'serving';
    if (!art) return;
    if (this.isComing) this.loadLasting(...art.spineRes, SkeletonData, isWanted, (data) => this.wake(data));
    else {
      icon.node.active = true;
      figure.node.active = false;
      const [bundle, folder] = art.iconInfo;
      this.loadLasting(bundle, folder + art.iconName, SpriteFrame, isWanted, (frame) => {
        icon.frame = frame;
      });
    }
  }

  /** He takes the place of his picture. */
  private wake(data: SkeletonData): void {
    const { figure } = this;
    this.isComing = false;
    figure.data = data;
    figure.node.active = true;
    figure.node.scale = this.size;
    figure.setAnimation(0, 'idle', true);
    this.icon.node.active = false;
    if (this.isNew) this.land();
    else if (this.isGlad) this.cheer();
  }

  private get size(): number {
    return Math.min(LARGEST, HEIGHT / this.figure.data!.height);
  }

  /** Somebody new comes with a leap. */
  enter(): void {
    this.isNew = true;
    if (!this.isComing && this.figure.data) this.land();
  }

  private land(): void {
    const { figure, glow, size } = this;
    const { node } = figure;
    this.isNew = false;
    this.ground ??= node.y;
    AudioMgr.getInstance().playEffectFree(AudioId.recruit);
    stopTweens(node);
    tween(node)
      .set({ y: this.ground + LEAP, opacity: 0 })
      .to(0.18, { y: this.ground, opacity: 255 }, { easing: 'quadIn' })
      .set({ scaleX: size * 1.25, scaleY: size * 0.7 })
      .to(0.2, { scaleX: size, scaleY: size }, { easing: 'backOut' })
      .call(() => this.cheer())
      .start();
    if (!glow) return;
    stopTweens(glow);
    tween(glow)
      .set({ active: true, opacity: 0, scale: 0.8 })
      .delay(0.16)
      .to(0.12, { opacity: 255, scaleX: 1.25, scaleY: 1.25 }, { easing: 'quadOut' })
      .to(0.5, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  /** Shows what he can, and jumps for joy. */
  cheer(): void {
    const { figure } = this;
    const { node } = figure;
    this.isGlad = this.isComing;
    if (this.isGlad || !figure.data) return;
    this.ground ??= node.y;
    const y = this.ground;
    figure.setAnimation(0, 'attack');
    figure.addAnimation(0, 'idle', true);
    stopTweens(node);
    // Who is trained at once has not quite landed yet.
    tween(node)
      .set({ y, scale: this.size, opacity: 255 })
      .to(0.12, { y: y + HOP }, { easing: 'quadOut' })
      .to(0.12, { y }, { easing: 'quadIn' })
      .start();
  }
}
