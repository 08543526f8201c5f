import { type Node, type Particles, type SpriteFrame, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { VudUz_AudioId } from './VudUzEvolutionConfig';
import type { VudUzHead } from './VudUzHead';
import { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

/** Pixels of height that one loses with a shrug. */
const SHRUG = 170;
/** Slower than this, in pixels per second, she has come to rest. */
const REST = 60;
const WOBBLE = { angle: 16, speed: 19 };
const DIZZY = 1.3;

/** On the climber: a long way down is no tragedy but a slide, and whoever sees it has to laugh. */
export class Tumble extends BaseCtrl {
  body!: Node;
  head!: VudUzHead;
  fear!: SpriteFrame;
  dizzy!: SpriteFrame;
  puffs!: Particles;
  /** The height from which she falls. */
  private top = 0;
  private isFalling = false;
  private seconds = 0;

  override update(dt: number): void {
    const core = VudUzQiuShengMountainMain.instance;
    if (!core?.isLoad_player || core.isFlyMode) return;
    const { y } = this.node;
    const { x: speedX, y: speedY } = core.velocity;
    const isDown = speedY > -REST && Math.hypot(speedX, speedY) < 2 * REST;
    if (this.isFalling) {
      this.seconds += dt;
      this.tilt(WOBBLE.angle * Math.sin(this.seconds * WOBBLE.speed));
      if (isDown) this.land(core.hopNode.y > 0);
    } else if (isDown || y > this.top) this.top = y;
    else if (this.top - y > SHRUG) this.fall();
  }

  private fall(): void {
    this.isFalling = true;
    this.seconds = 0;
    this.unschedule(this.recover);
    this.head.mood = this.fear;
    AudioMgr.getInstance().playEffectFree(VudUz_AudioId.fall);
  }

  private land(hasCaughtHerself: boolean): void {
    this.isFalling = false;
    this.top = this.node.y;
    for (const part of [this.body, this.head.node]) tween(part).to(0.3, { angle: 0 }, { easing: 'backOut' }).start();
    if (hasCaughtHerself) {
      this.recover();
      return;
    }
    this.head.mood = this.dizzy;
    this.puffs.restart();
    AudioMgr.getInstance().playEffectFree(VudUz_AudioId.land);
    this.scheduleOnce(this.recover, DIZZY);
  }

  private readonly recover = (): void => {
    this.head.mood = null;
  };

  private tilt(angle: number): void {
    this.body.angle = angle;
    this.head.node.angle = 0.7 * angle;
  }
}
