import { type Node, tween } from '@/engine';
import { BaseUI, type SubGameApp } from '@/framework';
import type { Reached, ReachedBar } from './ReachedBar';

/** How a run ended. The small games pay nothing but joy, and the only way from here leads out. */
export abstract class GameResult extends BaseUI {
  winLabel1!: Node;
  winLabel2!: Node;
  loseLabel1!: Node;
  loseLabel2!: Node;
  btnBackHome!: Node;
  reachedBar!: ReachedBar;
  /** The light behind a victory. */
  rays: Node | null = null;
  isWin = false;
  private reached?: Reached;

  protected abstract readonly app: SubGameApp;

  override init(isWin?: boolean, reached?: Reached): void {
    super.init();
    this.isWin = isWin === true;
    this.reached = reached;
  }

  override start(): void {
    this.winLabel1.active = this.winLabel2.active = this.isWin;
    this.loseLabel1.active = this.loseLabel2.active = !this.isWin;
    if (this.isWin && this.rays) tween(this.rays).by(36, { angle: 360 }).repeatForever().start();
    if (this.reached) this.reachedBar.show(this.reached);
    this.btnBackHome.on('click', this.leave, this);
  }

  protected leave(): void {
    this.app.exit_App(0);
    this.closeUI();
  }
}
