import { Component, type Node, type Sprite, tween } from '@/engine';

/** How much of the whole bar the strip runs in a second. */
const RUN = 2;
const POP = 0.28;
const DRIFT = 14;
const BEHIND_EDGE = 520;

/** Brings the loading view to life: with the progress, one age after the other joins the march. */
export class LoadingShow extends Component {
  /** What has been reached; `strip` runs after it. */
  progress!: Sprite;
  strip!: Sprite;
  logo!: Sprite;
  clouds: Node[] = [];
  marchers: Node[] = [];
  private hasLogo = false;

  override update(dt: number): void {
    for (const cloud of this.clouds)
      cloud.x = cloud.x < -BEHIND_EDGE ? BEHIND_EDGE : cloud.x - DRIFT * cloud.scaleY * dt;
    this.strip.fillRange = Math.min(this.progress.fillRange, this.strip.fillRange + RUN * dt);
    this.marchers.forEach((marcher, i) => {
      if (!marcher.active && this.strip.fillRange * this.marchers.length >= i) pop(marcher);
    });
    if (!this.hasLogo && this.logo.frame) {
      this.hasLogo = true;
      pop(this.logo.node);
    }
  }
}

function pop(node: Node): void {
  const size = node.scaleY;
  node.active = true;
  node.scale = size * 0.3;
  tween(node).to(POP, { scaleX: size, scaleY: size }, { easing: 'backOut' }).start();
}
