import { type Node, type Tween, tween } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';

interface Press {
  scaleX: number;
  scaleY: number;
  tween: Tween;
}

/** Short effects that nobody waits for. */
export class OVCMAnimation extends OVCMSingleBase {
  /** The size that each pressed node returns to. */
  private readonly objInfo = new WeakMap<Node, Press>();

  static get inst(): OVCMAnimation {
    return OVCMAnimation.getInstance();
  }

  /** A button gives way under the finger and springs back. */
  touchEffect(node: Node): void {
    const running = this.objInfo.get(node);
    running?.tween.stop();
    const { scaleX, scaleY } = running ?? node;
    const motion = tween(node)
      .to(0.06, { scaleX: scaleX * 0.9, scaleY: scaleY * 0.9 }, { easing: 'quadOut' })
      .to(0.16, { scaleX, scaleY }, { easing: 'backOut' })
      .call(() => this.objInfo.delete(node))
      .start();
    this.objInfo.set(node, { scaleX, scaleY, tween: motion });
  }
}
