import type { Node } from '@/engine';
import { BaseUI } from '@/framework';

type Callback = () => void;

/** Asks whether the battle is over. The answer goes out when the dialog is gone. */
export class PauseDialog extends BaseUI {
  /** Ends the battle. */
  btnVideo!: Node;
  /** Goes on. */
  btnGet!: Node;
  private giveUp: Callback = () => {};
  private resume: Callback = () => {};
  private answer: Callback | null = null;

  override init(giveUp: Callback, resume: Callback): void {
    super.init();
    Object.assign(this, { giveUp, resume });
  }

  override onLoad(): void {
    this.btnVideo.on('click', () => this.choose(this.giveUp), this);
    this.btnGet.on('click', () => this.choose(this.resume), this);
  }

  override onClose(): void {
    const { answer, resume } = this;
    this.answer = null;
    // Whoever else closes the dialog, the battle goes on.
    (answer ?? resume)();
  }

  private choose(answer: Callback): void {
    this.answer ??= answer;
    this.closeUI();
  }
}
