import { ClipPlayer, Component, type Node, stopTweens, tween } from '@/engine';

const SWELL = 1.15;
const SECONDS = 0.15;
const GROWTH = 1;

/** A tree of the wood. */
export class Tree extends Component {
  /** A white copy of the picture. */
  white!: Node;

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

  grow(): void {
    tween(this.node).set({ scale: 0 }).to(GROWTH, { scale: 1 }).start();
  }
}
