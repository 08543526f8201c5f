import { engine, type Node } from '@/engine';
import { BaseCtrl, type UIID, UIMgr } from '@/framework';
import type { Battle } from '../rules/Battle';

/** Halts a battle: a tap anywhere goes on, another one leads to the way out. */
export class HaltLayer extends BaseCtrl {
  btnPause!: Node;
  pauseLayer!: Node;
  closeNode!: Node;
  private battle!: Battle;
  private screen!: UIID;
  private isDirect = false;

  /** `screen`: the game's pause screen, which comes at once where the game was started by itself. */
  begin(battle: Battle, screen: UIID, isDirect: boolean): void {
    Object.assign(this, { battle, screen, isDirect });
    // Else the battle would be seen in full light for a moment, between the two.
    UIMgr.getInstance().preLoadUI(screen);
    this.btnPause.on('click', this.pause, this);
    this.pauseLayer.on('touchend', this.resume, this);
    this.closeNode.on('click', this.leave, this);
    if (!isDirect) engine.on('keyup', this.onKey, this);
  }

  override onDestroy(): void {
    engine.off('keyup', this.onKey, this);
    super.onDestroy();
  }

  private readonly onKey = (code: string): void => {
    if (code !== 'Space') return;
    if (this.pauseLayer.active) this.resume();
    else this.pause();
  };

  private pause(): void {
    // What halts the game already must not be undone by this.
    if (this.battle.win !== null || this.battle.isPaused) return;
    this.battle.setPaused(true);
    if (this.isDirect) this.leave();
    else this.pauseLayer.active = true;
  }

  private resume(): void {
    if (!this.pauseLayer.active) return;
    this.pauseLayer.active = false;
    this.battle.setPaused(false);
  }

  private leave(): void {
    this.pauseLayer.active = false;
    const fail = (): void => this.battle.setPaused(false);
    this.openUICallBack(this.screen, { fail }, (goesOn: boolean) => goesOn && this.battle.setPaused(false));
  }
}
