import { Component, engine, type Label, type Node } from '@/engine';

const ROOM = 44;
const EDGE = 10;
/** The tail never reaches the bubble's round corners. */
const CORNER = 40;

/** As wide as its words, and always inside the window, while its tail stays with the speaker. */
export class SpeechBubble extends Component {
  label!: Label;
  /** Everything but the tail, which is where this node is. */
  body!: Node;
  /** How far the body would like to stand from the tail. */
  offset = 0;

  override onLoad(): void {
    this.listen('size', this.fit, this.label.node);
    this.fit();
  }

  override onEnable(): void {
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const { x } = this.node.worldPosition;
    const half = this.body.width / 2;
    const room = engine.view.width - half - EDGE;
    const inside = Math.min(Math.max(x + this.offset, half + EDGE), room) - x;
    const reach = Math.max(0, half - CORNER);
    this.body.x = Math.min(Math.max(inside, -reach), reach);
  }

  private fit(): void {
    this.body.width = this.label.node.width + ROOM;
  }
}
