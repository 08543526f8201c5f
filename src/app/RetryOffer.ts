import { Component, type Label, type Node } from '@/engine';
import { LanguageMgr } from '@/framework';
import { loadFault } from './loadFault';

/** Says that something could not be loaded, and lets the player try again. */
export class RetryOffer extends Component {
  box!: Node;
  button!: Node;
  words!: Label;
  private again: (() => void) | null = null;

  override onLoad(): void {
    this.button.on('click', this.onPress, this);
  }

  /** The latest reason counts. */
  show(again: () => void): void {
    this.again = again;
    this.words.text = LanguageMgr.getInstance().T(loadFault());
    this.box.active = true;
  }

  hide(): void {
    this.again = null;
    this.box.active = false;
  }

  private onPress(): void {
    const { again } = this;
    this.hide();
    again?.();
  }
}
