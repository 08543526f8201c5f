import type { Node } from '@/engine';
import type { Answer } from '../Answer';
import { UIMgr } from '../manager/UIMgr';
import { type UIID, UINONE } from '../UICnf';
import { BaseCtrl } from './BaseCtrl';
import { OpenAin } from './OpenAin';
import { popIn, popOut } from './popAnimation';

/**
 * Base of every screen. The screen manager calls `init` with the opening's parameters, then `openAni`, then shows the
 * node, so that a new screen's `onLoad` and `start` come last; closing runs `closeAni` and `onClose`.
 */
export class BaseUI extends BaseCtrl {
  uid: UIID = UINONE;
  fromId: UIID = UINONE;
  layer = 0;
  /** True from the moment in which the screen begins to close. */
  isclose = false;
  /** The screen is kept after closing and used again at its next opening. */
  declare cache: boolean;
  openAniType = OpenAin.None;
  private openings = 0;

  /** Overrides call it first and keep the parameters. */
  init(..._params: unknown[]): void {
    this.onOpened();
  }

  /** The screen was asked to open while it was open. */
  refreshUI(_uid: UIID, _fromId: UIID, _opened: Answer<Node> | null, ..._params: unknown[]): void {}

  /** Before the closed screen is kept or destroyed: put back what it changed elsewhere. */
  onClose(): void {}

  onOpened(): void {
    this.isclose = false;
    this.openings++;
  }

  getUid(): UIID {
    return this.uid;
  }

  setUid(uid: UIID): void {
    this.uid = uid;
  }

  openAni(done: () => void): void {
    if (this.openAniType === OpenAin.Pop) popIn(this.node, done);
    else done();
  }

  /** The screen is closed only when `done` is called. */
  closeAni(done: () => void): void {
    if (this.openAniType === OpenAin.Pop) popOut(this.node, done);
    else done();
  }

  closeUI(): void {
    UIMgr.getInstance().closeUI(this.node);
  }

  protected override get screenId(): UIID {
    return this.uid;
  }

  /** Answers that arrive after the screen was closed are dropped, also when it has been opened again since. */
  protected override presence(): () => boolean {
    const opening = this.openings;
    return () => this.isValid && !this.isclose && this.openings === opening;
  }
}
