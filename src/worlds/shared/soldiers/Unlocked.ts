import { Label, type Node, type Skeleton, Sprite, tween } from '@/engine';
import { AudioMgr, BaseUI } from '@/framework';
import { AudioId, EvoluParameter } from '@/player';

const DARKNESS = 200;

/** A feature has opened: the lock springs off it, and it flies to the tab where it lives from now on. */
export class Unlocked extends BaseUI {
  /** The lock; its event "open" tells when it gives way. */
  spAni!: Skeleton;
  sprIcon!: Sprite;
  labName!: Label;
  /** What celebrates the moment, and stays behind. */
  joy: Node[] = [];
  tagNode!: Node;

  override init(tagNode: Node): void {
    super.init();
    this.tagNode = tagNode;
  }

  override start(): void {
    const { spAni, sprIcon, labName, tagNode, joy } = this;
    // The larger icon is that of the chosen tab, whose words may not be translated yet.
    sprIcon.frame = tagNode.getChildByPath('checkmark/sprIcon')?.getComponent(Sprite)?.frame ?? null;
    labName.text = tagNode.getChildByName('Background')?.getComponentInChildren(Label)?.text ?? '';
    for (const node of joy) node.active = false;
    spAni.onEvent(() => this.open());
    spAni.onComplete(() => this.closeUI());
    if (!spAni.setAnimation(0, 'animation')) this.closeUI();
  }

  private open(): void {
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    const pop = (node: Node, size: number): void => {
      const { scale } = node;
      tween(node)
        .set({ active: true, scale: scale * size })
        .to(0.3, { scaleX: scale, scaleY: scale }, { easing: 'backOut' })
        .start();
    };
    pop(this.sprIcon.node, 0.6);
    for (const node of this.joy) pop(node, 0.2);
  }

  override closeAni(done: () => void): void {
    const { node, tagNode, joy } = this;
    const bg = node.getChildByName('bg');
    const root = node.getChildByName('root')!;
    if (bg) tween(bg).set({ opacity: DARKNESS }).to(0.2, { opacity: 0 }).start();
    for (const one of joy) one.active = false;
    const goal = tagNode.isValid ? node.parent!.toLocal(tagNode.worldPosition) : { x: root.x, y: root.y };
    tween(root)
      .by(0.05, { x: 10, y: 10 })
      .to(0.2, { ...goal, scaleX: 1, scaleY: 1 }, { easing: 'cubicIn' })
      .call(done)
      .start();
  }
}
