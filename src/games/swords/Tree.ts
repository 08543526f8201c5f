import { ClipPlayer, Component, type Node, type Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';

const SWELL = 1.15;
const SECONDS = 0.15;
const GROWTH = 1;
/** From the crown's middle down to the foot, about which it falls. */
const FOOT = 85;
const FALL = { angle: 82, seconds: 0.4, fades: 0.15 };

/** A tree of the wood. */
export class Tree extends Component {
  /** A white copy of the picture. */
  white!: Node;
  look!: Sprite;
  /** What it looks like, from the first evening to the last. */
  evenings: SpriteFrame[] = [];

  setEvening(evening: number): void {
    this.look.frame = this.evenings[evening - 1]!;
  }

  /** A sword goes through it. */
  hit(): void {
    const { node, white } = this;
    stopTweens(node);
    stopTweens(white);
    tween(node).to(SECONDS, { scale: SWELL }).to(SECONDS, { scale: 1 }).start();
    tween(white).to(SECONDS, { opacity: 255 }).to(SECONDS, { opacity: 0 }).start();
  }

  /** The dragon brushes against it. */
  shake(): void {
    this.getComponent(ClipPlayer)?.play();
  }

  /** To the right or to the left; nothing is left of it then. */
  fall(toRight: boolean): void {
    const { node } = this;
    stopTweens(node);
    for (const look of node.children) look.y += FOOT;
    node.y -= FOOT;
    tween(node)
      .to(FALL.seconds, { angle: toRight ? -FALL.angle : FALL.angle, scale: 0.9 }, { easing: 'quadIn' })
      .to(FALL.fades, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }

  grow(): void {
    tween(this.node).set({ scale: 0 }).to(GROWTH, { scale: 1 }).start();
  }
}
