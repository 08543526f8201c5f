import { type Node, type Tween, tween } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';

/** One beat: grow by `size` in `time` seconds, shrink again, and rest. */
interface Beat {
  size: number;
  time: number;
  rest: number;
}

/** A call to tap: two quick beats like a heart's. */
const HEART: Beat[] = [
  { size: 0.1, time: 0.16, rest: 0 },
  { size: 0.06, time: 0.14, rest: 0.9 },
];
/** A badge that breathes. */
const BREATH: Beat[] = [{ size: 0.14, time: 0.45, rest: 0 }];
/** A large button that swells now and then. */
const SWELL: Beat[] = [{ size: 0.05, time: 0.6, rest: 0.3 }];

const BOB_HEIGHT = 12;

/** The endless little movements that draw the eye; one for each node. */
export class TweenMgr extends OVCMSingleBase {
  private readonly twenMap = new WeakMap<Node, { tween: Tween; reset(): void }>();

  playHeartAni(node: Node): void {
    this.pulse(node, HEART);
  }

  playHeartAni1(node: Node): void {
    this.pulse(node, BREATH);
  }

  playHeartAni2(node: Node): void {
    this.pulse(node, SWELL);
  }

  /** Bobs up and down, after a delay if wanted. */
  foltAniForever(node: Node, delay = 0): void {
    this.rest(node);
    const { y } = node;
    const bob = tween(node)
      .to(0.45, { y: y + BOB_HEIGHT }, { easing: 'sineInOut' })
      .to(0.45, { y }, { easing: 'sineInOut' });
    this.hold(node, tween(node).delay(delay).repeatForever(bob), () => {
      node.y = y;
    });
  }

  getTween(node: Node): Tween | null {
    return this.twenMap.get(node)?.tween ?? null;
  }

  /** The node keeps the scale and place that it has now. */
  stopTween(node: Node): void {
    this.getTween(node)?.stop();
    this.twenMap.delete(node);
  }

  private pulse(node: Node, beats: Beat[]): void {
    this.rest(node);
    // Whoever pulses wants to be seen.
    const [scaleX, scaleY] = [node.scaleX || 1, node.scaleY || 1];
    const cycle = tween(node);
    for (const { size, time, rest } of beats) {
      const grown = { scaleX: scaleX * (1 + size), scaleY: scaleY * (1 + size) };
      cycle.to(time, grown, { easing: 'sineOut' }).to(time, { scaleX, scaleY }, { easing: 'sineIn' }).delay(rest);
    }
    this.hold(node, tween(node).repeatForever(cycle), () => node.setScale(scaleX, scaleY));
  }

  /** A movement that still runs ends where it began, or the next one would start from a swollen node. */
  private rest(node: Node): void {
    const running = this.twenMap.get(node);
    this.stopTween(node);
    running?.reset();
  }

  private hold(node: Node, movement: Tween, reset: () => void): void {
    this.twenMap.set(node, { tween: movement.start(), reset });
  }
}
