import type { Node } from '@/engine';
import { BaseUI, type SubGameApp } from '@/framework';
import { mayDebug } from '@/platform';

/** Lies over a game that stands still: go on, or leave it. */
export abstract class GamePause extends BaseUI {
  btnPlay!: Node;
  btnBackHome!: Node;
  /** A spot that only testers know. */
  gmNode!: Node;
  protected _callFunc: ((goesOn: boolean) => void) | null = null;

  protected abstract readonly app: SubGameApp;

  /** `resume` is called with true when the player goes on, and never when he leaves. */
  override init(resume: ((goesOn: boolean) => void) | null = null): void {
    super.init();
    this._callFunc = resume;
  }

  override start(): void {
    this.btnPlay.on('click', this.play, this);
    this.btnBackHome.on('click', this.leave, this);
    this.gmNode.on('touchend', () => mayDebug() && this.showDebug(), this);
  }

  /** Opens or closes the game's test panel. */
  protected showDebug(): void {}

  protected leave(): void {
    this.app.exit_App(0);
    this.closeUI();
  }

  private play(): void {
    this._callFunc?.(true);
    this.closeUI();
  }
}
