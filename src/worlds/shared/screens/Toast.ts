import { type Label, type Node, type Tween, tween } from '@/engine';
import { type Answer, BaseUI, type UIID } from '@/framework';

const HEIGHT = 200;
/** The box ends where its text does. */
const MARGIN = { width: 70, height: 36 };
const WIDEST = 600;
const LOWEST = 66;

/** The toast: a short text that unfolds, rises and is gone. */
export class Toast extends BaseUI {
  tipsNode!: Node;
  tips!: Label;
  str = '';
  private tweenAction: Tween | null = null;

  override init(text = ''): void {
    super.init();
    this.str = this.T(text);
  }

  override refreshUI(_uid: UIID, _fromId: UIID, _opened: Answer<Node> | null, text = ''): void {
    this.str = this.T(text);
    // A second tip may come while the first is still on its way.
    if (this.tweenAction) this.show();
  }

  override onLoad(): void {
    this.tweenAction = tween(this.tipsNode)
      .set({ x: 0, y: HEIGHT, scaleY: 0, opacity: 255 })
      .to(0.2, { scaleY: 1 })
      .delay(1)
      .parallel(tween(this.tipsNode).by(2, { y: 100 }), tween(this.tipsNode).delay(1.4).to(0.6, { opacity: 0 }))
      .call(() => this.closeUI());
  }

  override start(): void {
    this.show();
  }

  private show(): void {
    this.write();
    this.tweenAction?.start();
  }

  private write(): void {
    const { tips, tipsNode } = this;
    tips.overflow = 'none';
    tips.text = this.str;
    if (tips.node.width > WIDEST) {
      tips.overflow = 'wrap';
      tips.node.setSize(WIDEST, 0);
    }
    const { width, height } = tips.node;
    tipsNode.setSize(width + MARGIN.width, Math.max(LOWEST, height + MARGIN.height));
  }
}
