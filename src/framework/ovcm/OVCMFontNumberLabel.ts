import { Component, Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';

/** A number made of pictures, one child for each digit. The first child is the template of further ones. */
export class OVCMFontNumberLabel extends Component {
  static override readonly props: readonly string[] = ['numImgs', 'showNum'];
  /** Named by a prefix, "_" and the code of the character, such as digit_48 for 0. */
  numImgs: SpriteFrame[] = [];
  showNum = 0;
  targetNum = 0;
  private readonly _imgMap = new Map<string, SpriteFrame>();
  private _isInited = false;
  private _isShowAnis = false;

  override start(): void {
    for (const frame of this.numImgs) this._imgMap.set(String.fromCharCode(Number(frame.name.split('_')[1])), frame);
    this._isInited = true;
    this.showString();
  }

  show(value: number): void {
    this.showNum = value;
    this.showString();
  }

  showString(): void {
    if (!this._isInited) return;
    const text = String(this.showNum);
    while (this.node.children.length < text.length) this.node.addChild(this.node.children[0].clone());
    this.node.children.forEach((child, i) => {
      child.active = i < text.length;
      const sprite = child.getComponent(Sprite);
      if (child.active && sprite) sprite.frame = this._imgMap.get(text[i]) ?? null;
    });
  }

  /** A bump that shows that something changed. */
  showAni(): void {
    if (this._isShowAnis) return;
    stopTweens(this.node);
    const { scale } = this.node;
    tween(this.node)
      .to(0.1, { scale: scale + 0.2 }, { easing: 'circIn' })
      .to(0.1, { scale }, { easing: 'circOut' })
      .start();
  }

  /** Counts up to a higher number; any other is shown at once. */
  showWithAnis(value: number): void {
    if (this._isShowAnis) {
      this.targetNum = value;
    } else if (value > this.showNum) {
      this.targetNum = value;
      this.startAni();
    } else {
      this.show(value);
      this.showAni();
    }
  }

  startAni(): void {
    this._isShowAnis = true;
    stopTweens(this.node);
    tween(this.node)
      .to(0.01, { scale: 1.2 }, { easing: 'circIn' })
      .call(() => this.show(this.showNum + 1))
      .to(0.01, { scale: 1 }, { easing: 'circOut' })
      .call(() => {
        if (this.showNum < this.targetNum) this.startAni();
        else this._isShowAnis = false;
      })
      .start();
  }
}
