import { Component, type Node, type Particles, stopTweens, tween, type Vec2 } from '@/engine';
import { AudioMgr } from '@/framework';

/** It tips over, and sails down once to each side. */
const TIP = { degrees: 14, seconds: 0.22 };
const SAIL = { aside: 46, degrees: 28, seconds: 0.3, perHeight: 0.0014 };
/** Lying, it is turned by so much, and this far from where it stood. */
const LYING = { degrees: 66, towardsMiddle: 0.5 };
const HOP = { height: 12, seconds: 0.08 };
const RETURN = 0.34;

/** A card of the house that can fall. It lies in front of the house until it is called back. */
export class LooseCard extends Component {
  /** Its origin is the ground. */
  ground!: Node;
  dust!: Particles;
  /** It leans to the right (1) or to the left (-1). */
  way = 1;
  isDown = false;
  private house!: Node;
  private place: Vec2 = { x: 0, y: 0 };

  override onLoad(): void {
    this.house = this.node.parent!;
    this.place = this.node.position;
  }

  fall(): void {
    const { node, way } = this;
    this.isDown = true;
    node.setParentKeepWorld(this.ground);
    const { x, y } = node;
    const half = (SAIL.seconds + SAIL.perHeight * y) / 2;
    const sail = tween<Node>()
      .to(half, { x: x - way * SAIL.aside, angle: way * SAIL.degrees }, { easing: 'sineInOut' })
      .to(half, { x: x * LYING.towardsMiddle, angle: -way * LYING.degrees }, { easing: 'sineInOut' });
    stopTweens(node);
    tween(node)
      .to(TIP.seconds, { angle: way * TIP.degrees }, { easing: 'quadIn' })
      .call(() => sound('slip'))
      .parallel(sail, tween<Node>().to(2 * half, { y: 0 }, { easing: 'quadIn' }))
      .call(() => this.land())
      .to(HOP.seconds, { y: HOP.height }, { easing: 'quadOut' })
      .to(HOP.seconds, { y: 0 }, { easing: 'quadIn' })
      .start();
  }

  private land(): void {
    sound('pat');
    this.dust.node.setPosition(this.node.position);
    this.dust.restart();
  }

  /** Back into its place, after some seconds. */
  standUp(delay: number): void {
    const { node, house, place, ground } = this;
    this.isDown = false;
    stopTweens(node);
    tween(node)
      .delay(delay)
      .call(() => sound('slip'))
      .to(RETURN, { ...ground.toLocal(house.toWorld(place)), angle: 0 }, { easing: 'backOut' })
      .call(() => {
        house.addChild(node);
        Object.assign(node, { ...place, angle: 0, scale: 1 });
      })
      .start();
  }
}

const sound = (path: 'slip' | 'pat'): void =>
  AudioMgr.getInstance().playClip({ bundle: 'cardevolutionprefabs', path }, 1);
