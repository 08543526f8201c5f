import { color, type Label, type Node, type Sprite, type SpriteFrame, stopTweens, tween, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { BlockSquareLevelDataMgr } from '../battle/BlockSquareLevelDataMgr';
import { BlockType } from '../config/rows';
import { BlockBoard } from './rules/BlockBoard';
import { type BlockSquareGridBlockData, emBlockSquareBlockState } from './rules/BlockSquareGridBlockData';

const WHITE = 0xffffff;
const TOO_DEAR = color('#f85454');
/** After the pictures of the two states. */
const SHOUT = 2;
const HELD = 1.07;
const SHAKE = 7;
/** A number shrinks no further than to this. */
const SMALLEST = 0.8;

/** A block as one sees it. */
export class BlockSquareBlockCtrl extends BaseCtrl {
  /** Everything but the shadow: it hops and swells without changing the block's own size. */
  body!: Node;
  ndSkin!: Sprite;
  /** The currency of a bag's price. */
  ndIcon!: Node;
  lblNum!: Label;
  /** Seen below a block in the hand. */
  shadow!: Sprite;
  sparkle!: Node;
  /** All pictures of blocks by their names. */
  pictures!: Readonly<Record<string, SpriteFrame>>;
  data!: BlockSquareGridBlockData;
  /** By state: linked, not linked; then at work. */
  imgSprs: readonly (SpriteFrame | undefined)[] = [];
  isAction = false;

  show(data: BlockSquareGridBlockData): void {
    this.data = data;
    this.shadow.node.active = this.sparkle.active = false;
    this.loadSkin();
  }

  // ---------------------------------------------------------------------------------------------- looks

  loadSkin(): void {
    const { Img, grayImg, actionImg, textPos, meatPos, Type } = this.data.blockCfg;
    this.imgSprs = [Img, grayImg, actionImg].map((name) => this.pictures[name]);
    this.resetStateSkin();
    const [x, y] = textPos ?? [0, 0];
    this.lblNum.node.setPosition(x, y);
    this.ndIcon.active = Type === BlockType.Bag;
    if (meatPos) this.ndIcon.setPosition(...meatPos);
    this.showNumber();
  }

  /** What the block adds to each cycle, with everything that the player has chosen; or the price of a bag. */
  showNumber(): void {
    const { blockCfg, bagCfg } = this.data;
    const { Soldier } = BlockType;
    const more = BlockBoard.getInstance().strongBlockNum;
    this.lblNum.text = blockCfg.Type === Soldier ? `+${blockCfg.EffectValue + more}` : `${bagCfg?.MeatConsume ?? ''}`;
    this.updateBuyPrice();
  }

  updateBuyPrice(): void {
    const { bagCfg } = this.data;
    const canPay = !bagCfg || BlockSquareLevelDataMgr.getInstance().getGearMuscle() >= bagCfg.MeatConsume;
    this.lblNum.color = canPay ? WHITE : TOO_DEAR;
  }

  /** Ends whatever the block was doing. */
  resetStateSkin(): void {
    stopTweens(this.body);
    Object.assign(this.body, { scale: 1, x: 0, angle: 0 });
    this.isAction = false;
    this.showPicture(this.data.isUnlocked ? this.data.state : emBlockSquareBlockState.Normal);
  }

  private showPicture(which: number): void {
    this.ndSkin.frame = this.shadow.frame = this.imgSprs[which] ?? this.imgSprs[0] ?? null;
  }

  // ---------------------------------------------------------------------------------------------- size

  scaleToShop(seconds = 0): void {
    this.scaleTo(this.data.blockCfg.shopScale, seconds);
  }

  scaleToNormal(seconds = 0): void {
    this.scaleTo(1, seconds);
  }

  /** Numbers stay readable on a small block. */
  fitNumber(scale: number): void {
    this.lblNum.node.scale = Math.max(1, SMALLEST / scale);
  }

  private scaleTo(scale: number, seconds: number): void {
    stopTweens(this.node);
    this.fitNumber(scale);
    if (seconds > 0) tween(this.node).to(seconds, { scale }, { easing: 'quadOut' }).start();
    else this.node.scale = scale;
  }

  lift(): void {
    this.resetStateSkin();
    this.body.scale = HELD;
    this.shadow.node.active = true;
  }

  letGo(): void {
    this.body.scale = 1;
    this.shadow.node.active = false;
  }

  // ---------------------------------------------------------------------------------------------- moods

  /** The chain has reached it: its eyes open. */
  wake(delay: number, opened: () => void): void {
    const awaken = (): void => {
      this.showPicture(emBlockSquareBlockState.Normal);
      this.glitter();
      opened();
    };
    stopTweens(this.body);
    tween(this.body)
      .delay(delay)
      .call(awaken)
      .to(0.08, { scale: 1.12 }, { easing: 'quadOut' })
      .to(0.14, { scale: 1 }, { easing: 'backOut' })
      .start();
  }

  /** Light runs back through the chain. */
  flash(delay: number): void {
    tween(this.body)
      .delay(delay)
      .call(() => this.glitter())
      .to(0.06, { scale: 1.08 })
      .to(0.12, { scale: 1 })
      .start();
  }

  private glitter(): void {
    const { sparkle } = this;
    stopTweens(sparkle);
    tween(sparkle)
      .set({ active: true, scale: 0.3, opacity: 255, angle: 0 })
      .to(0.14, { scale: 1.3, angle: 45 }, { easing: 'quadOut' })
      .to(0.16, { opacity: 0, angle: 90 })
      .set({ active: false })
      .start();
  }

  /** Shouts while it makes soldiers. */
  action(): void {
    this.resetStateSkin();
    this.isAction = true;
    this.showPicture(SHOUT);
    tween(this.body)
      .to(0.1, { scale: 1.1 })
      .to(0.1, { scale: 1 })
      .delay(0.12)
      .call(() => this.resetStateSkin())
      .start();
  }

  /** It has become a larger one, whose middle is elsewhere. */
  mergeUpgrade(middle: Vec2): void {
    this.node.setPosition(middle);
    this.loadSkin();
    this.glitter();
    this.pop();
  }

  pop(): void {
    stopTweens(this.body);
    tween(this.body)
      .set({ scale: 0.6 })
      .to(0.09, { scale: 1.1 }, { easing: 'quadOut' })
      .to(0.1, { scale: 1 }, { easing: 'quadInOut' })
      .start();
  }

  /** Says no. */
  refuse(): void {
    const once = tween<Node>().to(0.03, { x: SHAKE }).to(0.03, { x: -SHAKE });
    this.resetStateSkin();
    tween(this.body).repeat(3, once).set({ x: 0 }).start();
  }

  /** Rocks while its twin is in the player's hand. */
  invite(): void {
    this.resetStateSkin();
    tween(this.body)
      .to(0.18, { scale: 1.06, angle: 3 }, { easing: 'sineInOut' })
      .to(0.36, { angle: -3 }, { easing: 'sineInOut' })
      .to(0.18, { scale: 1, angle: 0 }, { easing: 'sineInOut' })
      .repeatForever()
      .start();
  }
}
