import {
  type AnyClass,
  Component,
  color,
  EditBox,
  Label,
  type Node,
  ProgressBar,
  ScrollView,
  Slider,
  Sprite,
  type SpriteFrame,
  stopTweens,
  Toggle,
  type TouchEvent,
  tween,
  VirtualList,
} from '@/engine';
import { BaseButton, LanguageMgr } from '@/framework';
import { C, DISABLED } from '../draw/colours';

// Parts of the kit find their pieces by name: a factory can't know where in a prefab its node will stand.

const piece = (owner: Component, name: string): Node | null => owner.node.getChildByPath(name);
const pieceOf = <T extends Component>(owner: Component, name: string, type: AnyClass<T>): T | null =>
  piece(owner, name)?.getComponent(type) ?? null;

/** Arrives with a small hop, a moment after what it is fastened to. */
export class Hop extends Component {
  private rest: number | null = null;

  override onEnable(): void {
    const { node } = this;
    this.rest ??= node.y;
    const y = this.rest;
    stopTweens(node);
    tween(node)
      .set({ y })
      .delay(0.06)
      .to(0.1, { y: y + 12 }, { easing: 'quadOut' })
      .to(0.12, { y }, { easing: 'quadIn' })
      .start();
  }
}

/** Shows its progress with the child `bar`. */
export class Bar extends ProgressBar {
  override changed(): void {
    this.bar ??= pieceOf(this, 'bar', Sprite);
    super.changed();
  }
}

export class KitSlider extends Slider {
  override changed(): void {
    this.handle ??= piece(this, 'handle');
    this.fill ??= pieceOf(this, 'track/bar', Sprite);
    super.changed();
  }
}

/** Shows "checkmark" (or "light") while it is checked, else "Background". */
export class KitToggle extends Toggle {
  override changed(): void {
    this.checkMark ??= piece(this, 'checkmark') ?? piece(this, 'light');
    const other = piece(this, 'Background');
    if (other) other.active = !this.isChecked;
    super.changed();
  }
}

export class KitEditBox extends EditBox {
  override onLoad(): void {
    super.onLoad();
    this.placeholder = LanguageMgr.getInstance().T(this.placeholder);
  }

  override changed(): void {
    this.textLabel ??= pieceOf(this, 'text', Label);
    this.placeholderLabel ??= pieceOf(this, 'placeholder', Label);
    super.changed();
  }
}

export class KitScroll extends ScrollView {
  override changed(): void {
    this.content ??= piece(this, 'content') as Node;
    super.changed();
  }
}

/** `content` stands in the node itself, which is the view; the template is its only child at first. */
export class KitList extends VirtualList {
  override changed(): void {
    this.content ??= piece(this, 'content') as Node;
    this.template ??= this.content.children[0] as Node;
    super.changed();
  }
}

/** Makes its node smaller when it gets wider than `room`: a line of icon and words in another language. */
export class FitWidth extends Component {
  static override readonly props = ['room'];
  room = 0;

  override onLoad(): void {
    this.listen('size', this.changed);
    this.changed();
  }

  changed(): void {
    const { node, room } = this;
    node.scale = node.width > room ? room / node.width : 1;
  }
}

const SOFT = color(DISABLED.textInk);
const INK = color(C.ink);
const WHITE = 0xffffff;
const FADED = 165;

/**
 * Goes down like a key: while the whole button sinks, its pressed picture has a thinner lip, so that the foot stays where
 * it is. A button that isn't `interactable` turns pale, with its icons and the outlines of its words.
 */
export class KeyButton extends BaseButton {
  static override readonly props: readonly string[] = ['face', 'pressed', 'disabled', 'normal', 'state'];
  /** The picture of the key; by default that of the node. */
  face: Sprite | null = null;
  pressed: SpriteFrame | null = null;
  disabled: SpriteFrame | null = null;
  private normal: SpriteFrame | null = null;
  private state: 'normal' | 'pressed' | 'disabled' = 'normal';

  override changed(): void {
    super.changed();
    if (this.interactable === (this.state === 'disabled')) this.show(this.interactable ? 'normal' : 'disabled');
  }

  override resetState(): void {
    super.resetState();
    this.hold(false);
  }

  protected override onTouchBegan(event: TouchEvent): void {
    this.hold(true);
    super.onTouchBegan(event);
  }

  protected override onTouchMoved(event: TouchEvent): void {
    this.hold(this.node.hits(event.x, event.y));
    super.onTouchMoved(event);
  }

  protected override onTouchEnded(event: TouchEvent): void {
    this.hold(false);
    super.onTouchEnded(event);
  }

  private hold(down: boolean): void {
    if (this.state !== 'disabled') this.show(down ? 'pressed' : 'normal');
  }

  private show(state: KeyButton['state']): void {
    if (state === this.state) return;
    this.face ??= piece(this, 'face')?.getComponent(Sprite) ?? this.getComponent(Sprite);
    const { face } = this;
    // The picture may have been exchanged meanwhile.
    if (this.state === 'normal') this.normal = face?.frame ?? null;
    if (face) face.frame = (state === 'normal' ? null : this[state]) ?? this.normal;
    if ((state === 'disabled') !== (this.state === 'disabled')) this.fade(state === 'disabled');
    this.state = state;
  }

  private fade(pale: boolean): void {
    for (const sprite of this.node.getComponentsInChildren(Sprite)) {
      if (sprite !== this.face && sprite.node !== this.node) sprite.node.opacity = pale ? FADED : 255;
    }
    // A price in red is what the player saves for: that stays easy to read.
    for (const label of this.node.getComponentsInChildren(Label))
      if (label.outline !== null) label.outline = pale && label.color === WHITE ? SOFT : INK;
  }
}

/** Lies on a button and gives it a face of its own while it is shown: a price can be a video or not. */
export class SecondFace extends Component {
  static override readonly props: readonly string[] = ['shown', 'hidden'];
  /** Normal and pressed. */
  shown: SpriteFrame[] = [];
  hidden: SpriteFrame[] = [];

  override onEnable(): void {
    this.wear(this.shown);
  }

  override onDisable(): void {
    this.wear(this.hidden);
  }

  private wear([normal, pressed]: SpriteFrame[]): void {
    let below = this.node.parent;
    while (below && !below.getComponent(KeyButton)) below = below.parent;
    const button = below?.getComponent(KeyButton);
    if (!button) return;
    button.resetState();
    button.getComponent(Sprite)!.frame = normal ?? null;
    button.pressed = pressed ?? null;
  }
}
